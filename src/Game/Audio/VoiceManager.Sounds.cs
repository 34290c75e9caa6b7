using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// One line for each sound that the game plays by name: true starts it, false stops it.
public partial class VoiceManager
{
    public static void PlayBakedSound(bool IsPlay) => CommonPlaySound(1002, IsPlay, false);
    public static void PlayBlender(bool IsPlay) => CommonPlaySound(1003, IsPlay, false);
    public static void PlayBuildingSound(bool IsPlay) => CommonPlaySound(1006, IsPlay, false);
    public static void PlayTouch(bool IsPlay) => CommonPlaySound(1007, IsPlay, false);
    public static void PlayCar(bool IsPlay) => CommonPlaySound(1008, IsPlay, false);
    public static void PlayCloseDialog(bool IsPlay) => CommonPlaySound(1010, IsPlay, false);
    public static void PlayOpenDialogSpecial(bool IsPlay) => CommonPlaySound(1011, IsPlay, false);
    public static void ConnonGunVoice(bool IsPlay) => CommonPlaySound(1023, IsPlay, false);
    public static void PlayCutFruitSound(bool IsPlay) => CommonPlaySound(1026, IsPlay, false);
    public static void PlayEarnReward(bool IsPlay) => CommonPlaySound(1029, IsPlay, false);
    public static void PlayGameLoss(bool IsPlay) => CommonPlaySound(Failure, IsPlay, false);
    public static void PlayFireworksSound(bool IsPlay) => CommonPlaySound(1031, IsPlay, false);
    public static void PlayFoodComplete(bool IsPlay) => CommonPlaySound(1032, IsPlay, false);
    public static void FoodCrackSound(bool IsPlay) => CommonPlaySound(1033, IsPlay, false);
    public static void PlayFried(bool IsPlay) => CommonPlaySound(1034, IsPlay, false);
    public static void PlayFriedChickenNuggets(bool IsPlay) => CommonPlaySound(1034, IsPlay, false);
    public static void PlayFryingPanSound(bool IsPlay) => CommonPlaySound(1035, IsPlay, false);
    public static void PlayFurnitureReplace(bool IsPlay) => CommonPlaySound(1036, IsPlay, false);
    public static void PlayGetAchiveSound(bool IsPlay) => CommonPlaySound(1037, IsPlay, false);
    public static void PlayGetKeySound(bool IsPlay) => CommonPlaySound(1038, IsPlay, false);
    public static void PlayGetTicketSound(bool IsPlay) => CommonPlaySound(1041, IsPlay, false);
    public static void PlayPay(bool IsPlay) => CommonPlaySound(1042, IsPlay, false);
    public static void PlaySingleHandClap(bool IsPlay) => CommonPlaySound(1047, IsPlay, false);
    public static void FoodHaveWaterSound(bool IsPlay) => CommonPlaySound(1048, IsPlay, false);
    public static void PlayHomeItemClick(bool IsPlay) => CommonPlaySound(1049, IsPlay, false);
    public static void PlayJumpYacht(bool IsPlay) => CommonPlaySound(1050, IsPlay, false);
    public static void PlayLevelBtnFlySound(bool IsPlay) => CommonPlaySound(1051, IsPlay, false);
    public static void PlayMealBurnt(bool IsPlay) => CommonPlaySound(1053, IsPlay, false);
    public static void PlayOpenMenu(bool IsPlay) => CommonPlaySound(1055, IsPlay, false);
    public static void PlaySteamOven(bool IsPlay) => CommonPlaySound(1056, IsPlay, false);
    public static void PlayPullRodSound(bool IsPlay) => CommonPlaySound(1058, IsPlay, false);
    public static void PlayPutBreadSound(bool IsPlay) => CommonPlaySound(1059, IsPlay, false);
    public static void PlayRemaindSound(bool IsPlay) => CommonPlaySound(1061, IsPlay, false);
    public static void PlayReplaceSkin(bool IsPlay) => CommonPlaySound(1062, IsPlay, false);
    public static void PlayServingSound(bool IsPlay) => CommonPlaySound(1066, IsPlay, false);
    public static void PlayShipHomeMoveSound(bool IsPlay) => CommonPlaySound(1067, IsPlay, false);
    public static void PlaySlotMachineVoice(bool IsPlay) => CommonPlaySound(1070, IsPlay, false);
    public static void PlayStirSound(bool IsPlay) => CommonPlaySound(1072, IsPlay, false);
    public static void PlayTrashThrow(bool IsPlay) => CommonPlaySound(1074, IsPlay, false);
    public static void PlayTurnOver(bool IsPlay) => CommonPlaySound(1075, IsPlay, false);
    public static void PlayUnlockBuildSound(bool IsPlay) => CommonPlaySound(1076, IsPlay, false);
    public static void PlayUpdateSound(bool IsPlay) => CommonPlaySound(1077, IsPlay, false);
    public static void PlayUsePropCandy(bool IsPlay) => CommonPlaySound(1078, IsPlay, false);
    public static void PlayGameWin(bool IsPlay) => CommonPlaySound(Victory, IsPlay, false);
    public static void WinRibbonVoice(bool IsPlay) => CommonPlaySound(1083, IsPlay, false);
    public static void PlayNoodleInPot(bool IsPlay) => CommonPlaySound(1087, IsPlay, false);
    public static void PlayIceCreamDoorSoundt(bool IsPlay) => CommonPlaySound(1088, IsPlay, false);
    public static void PlayMachineDoorSound(bool IsPlay) => CommonPlaySound(1089, IsPlay, false);
    public static void PlayCutFruitOnce(bool IsPlay) => CommonPlaySound(1090, IsPlay, false);
    public static void PlayMakeRice(bool IsPlay) => CommonPlaySound(1091, IsPlay, false);
    public static void PlayTrainWarning(bool IsPlay) => CommonPlaySound(1094, IsPlay, false);
    public static void PlayShousi(bool IsPlay) => CommonPlaySound(1095, IsPlay, false);
    public static void PlayShala(bool IsPlay) => CommonPlaySound(1096, IsPlay, false);
    public static void PlayRiceBurn(bool IsPlay) => CommonPlaySound(1097, IsPlay, false);
    public static void PlayBBQ(bool IsPlay) => CommonPlaySound(1098, IsPlay, false);
    public static void PlayTopRankItemMoveDown(bool IsPlay) => CommonPlaySound(1099, IsPlay, false);
    public static void PlayLuckyWheelGetReward(bool IsPlay) => CommonPlaySound(1101, IsPlay, false);
    public static void PlayLuckyWheelSpinReplace(bool IsPlay) => CommonPlaySound(1102, IsPlay, false);
    public static void PlayLuckyWheelLightKaKaKa(bool IsPlay) => CommonPlaySound(1103, IsPlay, false);
    public static void PlayGoldenHatGetScoreSound(bool IsPlay) => CommonPlaySound(1105, IsPlay, false);
    public static void PlayIceMachine(bool IsPlay) => CommonPlaySound(1107, IsPlay, false);
    public static void PlayJumpBoxSound(bool IsPlay) => CommonPlaySound(1111, IsPlay, false);
    public static void PlayFlipCardSendCardSound(bool IsPlay) => CommonPlaySound(1112, IsPlay, false);
    public static void PlayFlipCardXiCardSound(bool IsPlay) => CommonPlaySound(1113, IsPlay, false);
    public static void PlayFlipCardClickSound(bool IsPlay) => CommonPlaySound(1114, IsPlay, false);
    public static void PlayBalloonInflationSound(bool IsPlay) => CommonPlaySound(1115, IsPlay, false);
    public static void PlayBalloonBlastSound(bool IsPlay) => CommonPlaySound(1116, IsPlay, false);
    public static void PlayCottonCandy(bool IsPlay) => CommonPlaySound(1117, IsPlay, false);
    public static void PlayCandyMachine1(bool IsPlay) => CommonPlaySound(1118, IsPlay, false);
    public static void PlayCandyMachine2(bool IsPlay) => CommonPlaySound(1119, IsPlay, false);
    public static void PlaySpecialReward(bool IsPlay) => CommonPlaySound(1120, IsPlay, false);
    public static void PlaySpecialRewardNumChange(bool IsPlay) => CommonPlaySound(1121, IsPlay, false);
    public static void PlayPelmeniWorkSound(bool IsPlay) => CommonPlaySound(1122, IsPlay, false);
    public static void PlayOpenBox(bool IsPlay) => CommonPlaySound(1123, IsPlay, false);
    public static void PlayKeyFlyEnd(bool IsPlay) => CommonPlaySound(1124, IsPlay, false);
    public static void PlayBurgerDropSound(bool IsPlay) => CommonPlaySound(1125, IsPlay, false);
    public static void PlayBurgerFadeOutSound(bool IsPlay) => CommonPlaySound(1126, IsPlay, false);
    public static void PlayThunder(bool IsPlay) => CommonPlaySound(1128, IsPlay, false);
    public static void PlayMilk(bool IsPlay) => CommonPlaySound(1129, IsPlay, false);
    public static void PlayFlowersComplate(bool IsPlay) => CommonPlaySound(1130, IsPlay, false);
    public static void PlayWateringFlowers(bool IsPlay) => CommonPlaySound(1131, IsPlay, false);
    public static void PlayMagicFlowers(bool IsPlay) => CommonPlaySound(1132, IsPlay, false);
    public static void PlayFindDiffHeartLose(bool IsPlay) => CommonPlaySound(1133, IsPlay, false);
    public static void PlayFindDiffTips(bool IsPlay) => CommonPlaySound(1134, IsPlay, false);
    public static void PlayFindDiffTouchArea(bool IsPlay) => CommonPlaySound(1135, IsPlay, false);
    public static void PlayFindDiffTouchWrong(bool IsPlay) => CommonPlaySound(1136, IsPlay, false);

    // Until they are stopped
    public static void PlayFireworksSoundLoop(bool IsPlay) => CommonPlaySound(1031, IsPlay, true);
    public static void PlayLuckyWheelGetJackPot(bool IsPlay) => CommonPlaySound(1104, IsPlay, true);
    public static void PlayPourWater(bool IsPlay) => Loop(1057, IsPlay, 1);
    public static void PlayColaMachine(bool IsPlay) => Loop(1013, IsPlay, 1);
    public static void PlayCoffeeMachine(bool IsPlay) => Loop(1012, IsPlay, 1);
    public static void PlayMakeNoodle_Soup(bool IsPlay) => Loop(1085, IsPlay, 0.5f);
    public static void PlayFireWood(bool IsPlay, float value) => Loop(1086, IsPlay, value, replay: false);
    public static void PlayPourSoup(bool IsPlay, bool isLoop) => CommonPlaySound(1092, IsPlay, isLoop);
    public static void PlayDriveTrain(bool IsPlay, float durationTime) => CommonPlaySoundFadeOff(1093, IsPlay, false, durationTime);

    // Silent by design
    public static void PlayOpenDialog(bool IsPlay) { }
    public static void PlaySlotPull(bool IsPlay) { }
    public static void PlayTouchCup(bool IsPlay) { }

    // Combos rise from 2 to 9
    public static int GetComboAudioIndex(int value) => value is >= 2 and <= 9 ? value + 1014 : 1015;
    public static void PlayComboSound(int count, bool IsPlay) => CommonPlaySound(GetComboAudioIndex(count), IsPlay, false);

    // Coins
    public static void PlayTicketVoice() => CommonPlaySound(1043, true, false);

    /// <summary>Every second coin of a flight sounds.</summary>
    public static void PlayGoldDiamonFlyFewSound(bool IsPlay)
    {
        VoiceCount = IsPlay ? VoiceCount + 1 : 0;
        if (!IsPlay || VoiceCount % 2 == 1)
            CommonPlaySound(1043, IsPlay, false);
    }

    /// <summary>Coins that land one after the other share one shower.</summary>
    public static void PlayGoldDiamonFlyMoreSound(bool IsPlay)
    {
        if (IsPlay)
            PlaySound(1044, false, 1, replay: false);
        else
            StopAudio(1044);
    }

    // Claps, waves, food
    public static void PlaySingleHandClapIdx(int idx, bool IsPlay) => CommonPlaySound(idx == 1 ? 1045 : 1046, IsPlay, false);

    public static void PlayWaveAndBird(string SoundName) =>
        CommonPlaySound(SoundName switch { "WaveAndBird1" => 1080, "WaveAndBird2" => 1081, _ => 1082 }, true, false);

    public static void StopAllWaveAndBire()
    {
        for (var id = 1080; id <= 1082; id++)
            StopAudio(id);
    }

    public static void PlayProductSound(ProductSoundType soundType)
    {
        switch (soundType)
        {
            case ProductSoundType.PutBread:
                PlayPutBreadSound(true);
                break;
            case ProductSoundType.HaveWater:
                FoodHaveWaterSound(true);
                break;
            case ProductSoundType.FoodCrack:
                FoodCrackSound(true);
                break;
        }
    }

    public static void PlayFortuneWheelSpinSount(bool IsPlay)
    {
        if (IsPlay)
            PlaySoundIndep(1127, soundVolume);
    }

    // Music of its own for a panel or a game; false brings the scene's back where one is due
    public static void PlayFlipCardBg(bool IsPlay) => PanelMusic(107, IsPlay, musicVolume, sceneAfter: false);
    public static void PlaySlotGameBg(bool IsPlay) => PanelMusic(9, IsPlay, musicVolume, sceneAfter: false);
    public static void PlayFruitRunCompetitionBgMusic() => PlayMusic(101, musicVolume, true);
    public static void PlayFruitRunResuitPanelBgMusic() => PlayMusic(102, musicVolume, true);
    public static void Play2ndAnniversaryBgMusic(bool IsPlay) => PanelMusic(111, IsPlay, SceneStartVolume);
    public static void PlayChristmasSignBgm(bool IsPlay) => PanelMusic(103, IsPlay, SceneStartVolume);
    public static void PlayDfinderBgMusic(bool IsPlay) => PanelMusic(IsPlay ? Rand.Int(116, 122) : 0, IsPlay, SceneStartVolume);

    public static void PlayLuckyWheelBgm(bool IsPlay)
    {
        CommonPlaySound(1100, IsPlay, true);
        if (IsPlay)
            StopMusic();
        else
            PlayGameSceneBg(true);
    }

    static void Loop(int id, bool play, float volume, bool replay = true)
    {
        if (play)
            PlaySound(id, true, volume, replay);
        else
            StopAudio(id);
    }

    static void PanelMusic(int track, bool play, float startVolume, bool sceneAfter = true)
    {
        if (play)
            PlayMusic(track, startVolume, true);
        else if (sceneAfter)
            PlayGameSceneBg(true);
    }
}
