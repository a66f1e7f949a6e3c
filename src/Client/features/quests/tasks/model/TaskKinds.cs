namespace com.game.module.Tasks;

public enum TaskStatu { StatuUnAccept = 1, StatuAccepted, StatuFinished }

/// <summary>The line or loop that a task belongs to. The player has at most one task of each; the ZhiXian are the branches.</summary>
public enum TaskType
{
    Main = 1, Week, Guild, Map, Practice, Exp, Reward, SilkRoad, ZhiXian, ZhiXian1, ZhiXian2, CampTask, LvlUp, EquipUp, Medal, ZhiXian3, ZhiXian4,
    ZhiXian5, ZhiXian6, ZhiXian7, ZhiXian8, ZhiXian9, ZhiXian10, ZhiXian11, ZhiXian12, ZhiXian13, ZhiXian14, ZhiXian15, RebornMask, Max,
}

/// <summary>What a task asks for.</summary>
public enum TaskSubType
{
    zs = 1, sd, gm, hd, npc, pfb, jfb, kfb, cj, sh, t, sr, tznpc, kill, killCollect = 20, convoy, tmon, pose,
    jjc = 109, through = 116, stren = 117, huoyue = 134, hjBoss = 139, syBoss = 140, elf = 156,
}

/// <summary>The first word of a trace.</summary>
public static class TaskAction
{
    public const string
        Npc = "n",
        MONSTER = "m",
        FB = "fb",
        FBT = "fbt",
        FB_Normal = "pfb",
        FB_Elite = "jfb",
        FB_Hard = "kfb",
        Draw = "cj",
        HouDong = "hd",
        Flower_Give = "zs",
        Special = "ts",
        Flower_Recive = "sd",
        Mall_Limit = "sh",
        Item = "gm",
        Collect = "t",
        SilkRoad = "sr",
        Protect = "protect",
        TzNpc = "tznpc",
        MapEnter = "fbjq",
        QiangHua = "qh",
        Guide = "gd",
        OpenUI = "c";
}
