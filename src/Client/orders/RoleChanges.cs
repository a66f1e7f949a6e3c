namespace com.game;

/// <summary>The purses have changed: features whose dots depend on money look again.</summary>
[Order]
public enum MoneyChanged
{
    Gems,
    Wings,
    Strengthening,
    DivineWeapon,
    GuardianSprite,
    Mount,
    Treasures,
    Polish,
    Refining,
    Souls,
    Dancer,
    FightSpirit,
    Spellbook,
    Composing,
    RebornMask,
    Wardrobe,
}

/// <summary>The player has gained a level. RoleMode has the old one and the new one, and has told its listeners.</summary>
[Order]
public enum LevelGained
{
    MainTask,
    Guild,
    UpgradeTip,
    Activities,
    RunningActivities,
    Adventure,
    DivineWeapon,
    BetterEquipment,
    Composing,
    RebornMask,
    Forging,
    Share,
    Strengthening,
    Treasures,
    Contracts,
    Mounts,
    ElfAdventure,
    DragonSpirit,
    SkillButtons,
    Guides,
    SummonedBoss,
    LevelGifts,
    OffHook,
    Panels, // those that are open ask again
}
