namespace com.game;

/// <summary>Equipment or sundries have come into the bag or left it: the features that use them look at their red dots again.</summary>
[Order]
public enum GoodsChanged
{
    Wings,
    Strengthening,
    Elves,
    DivineWeapon,
    GuardianSprite,
    MountAdvance,
    Treasures,
    Polishing,
    Refining,
    OffHook,
    Dancer,
    Spellbook,
    FightSpirit,
    MagicLoop,
    Contracts,
    RebornMask,
    Mounts,
    Wardrobe,
}
