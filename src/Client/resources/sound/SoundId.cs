namespace com.game.manager;

/// <summary>The sounds that have a name. Design data names others by their number.</summary>
public static class SoundId
{
    public const string
        Sound_StoneEmbed = "3001",
        Sound_StoreSumption = "3001",
        Sound_StreassEquip = "3001",
        Sound_ConfirmOk = "3002",
        Sound_ConfirmClose = "3003",
        Sound_ConfirmSel = "3004",
        Sound_OpenGoldBox = "3005",
        Sound_OpenCommonNewItem = "3006",
        Sound_Login = "3007",
        Sound_ReceieTask = "3008",
        Sound_FinishTask = "3009",
        Sound_CopySelect = "3010",
        Sound_CopyChallenge = "3011",
        Sound_CopyAwardStar = "3013",
        Sound_CopyAwardCard = "3014",
        Sound_CopyAwardBg = "3015",
        Sound_DoSuccess = "3017",
        Sound_VatBoom1 = "3020",
        Sound_StatueBreak = "3021",
        Sound_VatBoom2 = "3022",
        Sound_3023 = "3023",
        Sound_3024 = "3024",
        Sound_3025 = "3025",
        Sound_3026 = "3026",
        Sound_Flower = "3027",
        Sound_RoleLvUp = "3028";

    public const string
        Scene_EnterGame = "1001",
        Scene_AreaFight = "1002",
        Scene_NotBoss = "1003",
        Scene_Boss = "1004",
        Scene_BattleWin = "1005",
        Scene_BattleLose = "1006",
        Scene_StartMovie = "1007";
}
