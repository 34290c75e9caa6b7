/*
 * Makes sure that one game at a time uses a data folder. TryTake opens a file that nobody else may
 * open and hangs up a Doorbell beside it. A later copy fails to open the file, rings the bell
 * instead and gets null; the first copy's window sees the ring through IsCalled, which it asks in
 * every frame. Other file problems end in a message box in the system's language.
 */
using System.Globalization;
using SDL;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>Two games at once would write over each other's saves. The system frees the seat even after a crash.</summary>
sealed class Seat : IDisposable
{
    /// <summary>
    /// How long a second copy lets Ring try before it shows a message box instead.
    /// </summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(4);

    // How Linux, macOS and Windows say that somebody else holds the file.
    static readonly int[] heldByAnother = [11, 35, unchecked((int)0x80070020)];

    /// <summary>
    /// The open handle is the lock, not the file's existence: a file left over from an earlier run
    /// does no harm.
    /// </summary>
    readonly FileStream held;
    readonly Doorbell bell;

    Seat(string folder)
    {
        // Opened before the bell is made, so a copy that finds the file held throws here and never
        // gets a bell of its own. FileShare.None is what makes the second opening fail.
        held = new(Files.Full("running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        bell = new(folder);
    }

    /// <summary>Whether the player has started the game again and wants to see this one.</summary>
    public bool IsCalled => bell.HasRung();

    /// <summary>Makes the folder the player's. Null, with the reason told, when no game can run in it.</summary>
    public static Seat? TryTake(string folder, out bool isTaken)
    {
        // Tells the two kinds of null apart: it turns true only when another copy holds the file,
        // and Program then exits with 0 instead of 1.
        isTaken = false;
        try
        {
            // Must come before the constructor, which asks Files.Full for the path of the lock
            // file.
            Files.UseFolder(folder);
            return new Seat(folder);
        }
        catch (IOException problem) when (heldByAnother.Contains(problem.HResult))
        {
            // This handler stands before the general one, because a held file is an IOException
            // too and would otherwise be liable to be told as a write error.
            isTaken = true;
            if (Doorbell.Ring(folder, patience))
                Log.Info("The game is already running, and came forward.");
            else
                Tell(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, IsRunningIn);
        }
        catch (Exception problem) when (Files.IsFileProblem(problem))
        {
            // The folder goes into the text's {0}, and the system's own message follows after an
            // empty line.
            Tell(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, language => $"{string.Format(CultureInfo.InvariantCulture, CannotWriteIn(language), folder)}\n\n{problem.Message}");
        }
        return null;
    }

    public void Dispose()
    {
        // The bell goes while the file is still held. The other way round, a new copy could take
        // the seat and make its bell for the same folder before this one is gone.
        bell.Dispose();
        held.Dispose();
    }

    // The game's own texts are not loaded yet.
    static string IsRunningIn(SystemLanguage language) => language switch
    {
        SystemLanguage.German => "Tobrellan läuft bereits.",
        SystemLanguage.Russian => "Tobrellan уже работает.",
        SystemLanguage.Japanese => "Tobrellanはすでに起動しています。",
        SystemLanguage.Korean => "Tobrellan이 이미 실행 중이에요.",
        SystemLanguage.French => "Tobrellan est déjà ouvert.",
        SystemLanguage.Spanish => "Tobrellan ya está abierto.",
        SystemLanguage.Portuguese => "O Tobrellan já está aberto.",
        SystemLanguage.Italian => "Tobrellan è già aperto.",
        SystemLanguage.ChineseTraditional => "Tobrellan 已經在執行了。",
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified => "Tobrellan 已经在运行了。",
        _ => "Tobrellan is already running.",
    };

    /// <summary>
    /// Each text needs its {0}, since TryTake runs it through string.Format; a literal brace would
    /// have to be doubled. Languages not listed get English.
    /// </summary>
    static string CannotWriteIn(SystemLanguage language) => language switch
    {
        SystemLanguage.German => "Tobrellan speichert deinen Fortschritt in {0}, kann dort aber nicht schreiben.\nSchaffe etwas Platz oder prüfe die Rechte des Ordners, dann starte neu.",
        SystemLanguage.Russian => "Tobrellan хранит твои успехи в папке {0}, но не может в неё записать.\nОсвободи место или проверь права на папку и запусти игру снова.",
        SystemLanguage.Japanese => "Tobrellanの進行状況は{0}に保存されますが、書き込めません。\n空き容量かフォルダーのアクセス権を確認して、もう一度起動してください。",
        SystemLanguage.Korean => "Tobrellan의 진행 상황은 {0}에 저장되는데, 지금은 쓸 수 없어요.\n공간을 비우거나 폴더 권한을 확인한 뒤 다시 시작해 주세요.",
        SystemLanguage.French => "Tobrellan garde ta progression dans {0}, mais ne peut pas y écrire.\nLibère de l'espace ou vérifie les droits du dossier, puis relance le jeu.",
        SystemLanguage.Spanish => "Tobrellan guarda tu progreso en {0}, pero no puede escribir ahí.\nLibera espacio o revisa los permisos de la carpeta y vuelve a abrir el juego.",
        SystemLanguage.Portuguese => "O Tobrellan guarda seu progresso em {0}, mas não consegue gravar lá.\nLibere espaço ou confira as permissões da pasta e abra o jogo de novo.",
        SystemLanguage.Italian => "Tobrellan conserva i tuoi progressi in {0}, ma non riesce a scriverci.\nLibera spazio o controlla i permessi della cartella, poi riavvia il gioco.",
        SystemLanguage.ChineseTraditional => "Tobrellan 的進度存放在 {0}，但目前無法寫入。\n請騰出空間或檢查資料夾權限，然後重新啟動。",
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified => "Tobrellan 的进度保存在 {0}，但现在无法写入。\n请腾出空间或检查文件夹权限，然后重新启动。",
        _ => "Tobrellan keeps your progress in {0}, but cannot write there.\nFree some space or check the folder's permissions, then start again.",
    };

    // Who started the game by its icon sees no console.
    static unsafe void Tell(SDL_MessageBoxFlags kind, Func<SystemLanguage, string> words)
    {
        // GameWindow.Open has not put its WindowDevice in place yet, so the locale is given to the
        // present device before Platform.Language is read.
        Platform.Device.Locale = WindowDevice.PreferredLocale();
        var text = words(Platform.Language);
        if (kind == SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR)
            Log.Error(text);
        else
            Log.Info(text);
        // SDL allows this box before SDL_Init, and the call returns only when the player has
        // closed it.
        SDL3.SDL_ShowSimpleMessageBox(kind, "Tobrellan", text, null);
    }
}
