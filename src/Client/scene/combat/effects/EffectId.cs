namespace com.world.bases;

/// <summary>Effects by name. Some have several.</summary>
public static class EffectId
{
    // Skills
    public const string Skill_Butterfly_Bullet = "14031", Skill_Butterfly_Bom = "14041", Skill_MonsterDefense = "11111",
        Skill_MonsterFrantic = "11112", Skill_StoneDiam = "11114", Skill_MonsterDeathFog = "11115", Skill_StoneMoney = "11116",
        Skill_Transparent_Bullet = "21131";

    // Hits
    public const string BEATT_11041 = "11041", BEATT_11042 = "11042", BEATT_11043 = "11043", BEATT_11044 = "11044";

    // In the scene
    public const string Main_Teleport = "20001", Main_CopyPoint = "20038", Main_CityClick = "20002", Main_MonsterSpawn = "20003",
        Main_RoleUpgrade = "20004", Main_Meditation = "30077", Main_Resurrection = "1000", Main_FootSmoke = "20008",
        Main_RoleToTeleport = "20009", Main_BossScene = "20011", Main_CylinderStandby = "20012", Main_CylinderTrigger = "20013",
        Main_Pet1Attack = "20014", Main_Pet2Attack = "20015", Main_Pet3Attack = "20016", Main_BossFootBuff = "20008",
        Main_EliteFootBuff = "20017", Main_BossWarning = "20018", Main_Vertigo = "20019", Main_GroundWarning = "20021",
        Main_PlayerFootHalo = "20022", Main_RadishAttackBuff = "20023", Main_DropThing = "20031", Main_Guarding = "20032",
        Main_GuardFail = "20033", Main_FlowerDrop = "20044", Main_FlowerDrop2 = "20045", MAIN_EFFECT_REFINE_1 = "20063",
        MAIN_EFFECT_REFINE_2 = "20064", MAIN_EFFECT_REFINE_3 = "20065", MAIN_EFFECT_REFINE_4 = "20066", MAIN_MOUNT_STAR = "20067",
        ROLE_REBORN = "20068", MAIN_COLLECT = "20075", FIREWORKS1 = "20076", FIREWORKS2 = "20077", FIREWORKS3 = "20078", EGG_EFFECT = "20079";

    // Over the interface
    public const string UI_TaskFinish = "20005", UI_TaskReceive = "20010", UI_Success = "30002", UI_Crit = "30003", UI_Failed = "30009",
        UI_Failed1 = "30010", UI_SpiritLighten = "30011", UI_SpiritBreakthrough = "30012", UI_LOGIN_BG = "30015", UI_ROLECREATE_BG = "30058",
        UI_CREATE_ROLE_SELECT = "30033", UI_SKILLOPEN = "30059", UI_GoldBurst = "30014", UI_SilverBurst = "30015", UI_SmallCrit = "30016",
        UI_LargeCrit = "30017", UI_LuckWand = "30018", UI_SeaWater = "30019", UI_LuckOpen = "800001", UI_TrumpGet = "30034",
        UI_HunXiaOpen = "30056", UI_HunXiaItem = "30011", UI_LuckTrumpBg = "30034", UI_LuckBg = "30038", UI_LuckPart1 = "30072",
        UI_LuckPart2 = "30073", UI_Countdown = "30021", UI_PropBurst = "30022", UI_TopPropOrange = "30022", UI_PetAnimation = "30024",
        UI_PetLight = "30025", UI_TopPropPurple = "30020", UI_TopPropBlue = "30024", UI_MovieStart1 = "30028", UI_BossComingWarning = "30029",
        UI_Win = "30030", UI_MovieStart2 = "30034", UI_MovieStart3 = "30035", UI_Guide = "30036", UI_AutoBattle = "30037",
        UI_AutoSearchGold = "30038", UI_SelectRoleBurst = "30039", UI_GoldboxFlyOnHead = "30040", UI_Strenth = "30041",
        UI_ActGoddnessAfter = "30042", UI_EquipColorEffect1 = "30045", UI_EquipColorEffect2 = "30046", UI_EquipColorEffect3 = "30047",
        UI_EquipColorEffect4 = "30048", UI_EquipColorEffect5 = "30049", UI_EquipColorEffect6 = "30050", UI_ButtonEffect = "30053",
        UI_FIRST_PAY = "30060", UI_SKILL_BTN_DOWN = "30071", UI_WELCOME_BG = "30074", UI_WELCOME_BTN = "30075", UI_MAINVIEW_TASK = "30076",
        UI_SOUL_MONSTER = "30078", UI_GEM_1 = "30045", UI_GEM_2 = "30046", UI_GEM_3 = "30047", UI_GEM_4 = "30048", MAGIC_LOOP_SELECT = "30084",
        MAGIC_LOOP_BG = "30085", MAGIC_LOOP_POINT_MAX = "30083", MAGIC_LOOP_POINT_AWAKEN = "30095";
}
