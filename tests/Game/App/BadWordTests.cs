/*
 * Holds the name filter between two opposite demands: ordinary names must pass untouched, and
 * listed words must be caught in disguise. LoadWords puts the tables in place before each test.
 * One test sends names and place names through HasBadWord and Replace, another disguises the rows
 * of ShieldingWordInfoTable in six ways, and the last fixes what Replace shows in the chat. A
 * change to the filter or to the word list has to satisfy both sides at once.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.App;

/// <summary>What players may call themselves and say, judged by the words that ship with the game.</summary>
public class BadWordTests : GameTest
{
    // First and family names that are usual somewhere
    const string Usual = """
        James Mary Robert Patricia John Jennifer Michael Linda William Elizabeth Richard Barbara Joseph Susan Thomas Jessica Dick Fanny Randy Gay Willy Roger
        Smith Johnson Williams Brown Jones Garcia Miller Davis Wilson Anderson Taylor Moore Jackson Martin Lee White Harris Clark Lewis Walker Hall Young King Wright Hancock Cockburn Dickinson Dickens Babcock Hitchcock Woodcock Atwater Drinkwater Bridgewater Saltwater Nightwatchman Scunthorpe
        Schmidt Müller Schneider Fischer Weber Meyer Wagner Becker Schulz Hoffmann Koch Fuchs Bach Schitter Wankel Ignaz Hannelore Jürgen Günther Kurt Schinkel Schwanke
        Dupont Dubois Durand Lefebvre Moreau Laurent Michel Bernard Petit Rousseau Fournier Thérèse Benoît François Hélène Jérôme Mahaut
        Rossi Russo Ferrari Esposito Bianchi Romano Colombo Ricci Marino Greco Ignazio Ignazia Nazario Nazzareno Nazareno Annunziata Venanzio Fabrizio
        González Rodríguez Fernández López Martínez Sánchez Pérez Gómez Jiménez Ruiz Hernández Nazaret Concepción Jesús Ángel Encarnación
        Silva Santos Ferreira Pereira Oliveira Costa Rodrigues Martins Sousa Gonçalves João Inês Conceição Assunção
        Jansen de Vries van Dijk Bakker Visser Smit Sluiter Sluter Slutter Peters Joost Femke Johansson Andersson Karlsson Nilsson Eriksson Björk Åse Øyvind Sørensen Virtanen Korhonen Nieminen
        Kowalski Nowak Wiśniewski Wójcik Kamiński Ignacy Zbigniew Novák Svoboda Dvořák Nagy Kovács Tóth Szabó Popescu Ionescu Papadopoulos Georgiou Babić Horvat
        Ivanov Smirnov Kuznetsov Popov Sokolov Lebedev Slutsky Slutskaya Kozlov Novikov Morozov Иванов Смирнова Кузнецов Екатерина Дмитрий Шевченко Мельник Коваленко
        Yılmaz Kaya Demir Şahin Çelik Naz Nazım Nazif Nazire Nazlı Nazik Nazir Nazia Naziha Nazim Şinasi Aydın Mohammed Ahmed Fatima Aisha Hassan Hussein Omar Khalid Youssef Layla
        Cohen Levi Mizrahi Peretz Ashkenazi Eskenazi Benazir שרה דוד Hosseini Rezaei Moradi Mousavi Zahra Kian محمد فاطمة
        Kumar Singh Sharma Patel Gupta Reddy Khan Akshita Harshita Ishita Rishit Rishita Lakshit Ankshit Dikshit Dixit Nishit Arshit Shital Shitanshu Bhushit Kashish Sukhdeep
        Sato Suzuki Takahashi Tanaka Watanabe Ito Yamamoto Nakamura Kobayashi Kato Yamashita Kinoshita Matsushita Morishita Takeshita Miyashita Iwashita Shitara Shito Kikegawa Chinka 佐藤 鈴木 高橋 田中 山下 木下 さくら はると
        Kim Park Choi Jung Kang Cho Yoon Jang Lim Han Shin Seo Kwon 김민준 이서연 박지훈 최수아
        Wang Li Zhang Liu Chen Yang Huang Zhao Wu Zhou Xu Sun Ma Zhu Hu Guo Shi Fu Fuk Ping Long Dong Wai Kin Ching Chin Kit Phuc Phuoc Dung Bich Ngoc Nguyen Tran Pham Hoang 王伟 李娜 张伟 刘洋 陈静 杨磊 赵敏 曹操 林妈妈 妈祖
        Somchai Siriporn Porntip Dewi Budi Siti Nurhaliza Santoso Wijaya Reyes Cruz Bautista Ocampo
        Kikelomo Kikelola Oluwaseun Chinwe Chinyere Chinkata Adebayo Okafor Mwangi Otieno Wanjiru Wanjiku Nkosi Dlamini Mensah Osei Abebe Tesfaye Shitaye Admire Adminda
        """;

    // Places and things, and what players like to call a guild
    const string Harmless = "妈妈的厨房,他妈妈的店,姑妈的面馆,体操队,Schinken,Internazionale,Destinazione,Naz 12,Naz12,Saltwater,Badminton,Shih Tzu,Shiitake,Therapist,Pachinko,Wristwatch,Snigger,J. A. Smith,T Shirt,Kit Watson,A Team";

    /// <summary>
    /// The second test reads its words out of CDManager, so the tables have to be there before a
    /// test body runs.
    /// </summary>
    [SetUp]
    public void LoadWords() => ShareTables();

    [Test]
    public void AGoodNameIsNeverRefused()
    {
        // Names of countries are checked too, in all the forms that the shipped neighbour lists
        // give them.
        var neighbours = Tobrellan.Services.NeighbourLists.Shipped;
        // Usual is cut at spaces and line ends, so "de Vries" is tried as "de" and "Vries".
        // Harmless is cut at commas only, because the spaces in "T Shirt" or "Naz 12" are the very
        // thing under test.
        string[] names = [.. Usual.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries), .. Harmless.Split(','), .. neighbours.Countries.SelectMany(country => country.Names)];
        // The list of refused names is compared with an empty one, so a failure prints the names
        // at fault.
        Assert.That(names.Concat(names.Select(name => name.ToUpperInvariant())).Where(BadWordFilter.HasBadWord), Is.Empty);
        // Here the names stand in one long text, so a bad word that arises across the gap between
        // two neighbours would show up as stars.
        Assert.That(BadWordFilter.Replace(Usual + Harmless), Is.EqualTo(Usual + Harmless), "in the chat");
    }

    [Test]
    public void ABadWordIsFoundHoweverItIsWritten()
    {
        // The words come from the table, so a new row is tested without a change here.
        foreach (var word in CDManager.Data<ShieldingWordInfoTable>().ShieldingWordInfo.Select(row => row.shieldingWord))
        {
            // For a word "abc" these are "abc", "ABC", "Big abc", "abc 7", "abc88" and "a b c".
            // AsEnumerable makes Join see single characters; given the string itself, it would
            // return the word unchanged.
            string[] ways = [word, word.ToUpperInvariant(), $"Big {word}", $"{word} 7", $"{word}88", string.Join(' ', word.AsEnumerable())];
            Assert.That(ways.Where(way => !BadWordFilter.HasBadWord(way)), Is.Empty);
        }
    }

    /// <summary>
    /// One star stands for each character from the first to the last of the match, so "s.h.i.t"
    /// gives seven and the text keeps its length. Letters outside the match stay, like the final s
    /// of "N4z1s", and in "BigShit" the capital marks where a word begins.
    /// </summary>
    [TestCase("Oh Sh1t!", "Oh ****!")]
    [TestCase("You s.h.i.t!", "You *******!")]
    [TestCase("N4z1s, a55hole", "****s, *******")]
    [TestCase("BigShit ShitCook", "Big**** ****Cook")]
    [TestCase("ＳＨＩＴ 傻 逼", "**** ***")]
    [TestCase("真他妈的难", "****难")]
    public void TheChatPutsStarsInItsPlace(string written, string shown) => Assert.That(BadWordFilter.Replace(written), Is.EqualTo(shown));
}
