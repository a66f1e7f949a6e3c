namespace com.game;

/// <summary>The player has gained a level. RoleMode has the old one and the new one, and has told its listeners.</summary>
[Order]
public enum LevelGained
{
    MainTask,
    UpgradeTip,
    Activities,
    RunningActivities,
    Adventure,
    BetterEquipment,
    Share,
    SkillButtons,
    Guides,
    SummonedBoss,
    LevelGifts,
    OffHook,
    Panels, // those that are open ask again
}
