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
    [Unbuilt] MagicLoop, // MagicLoopMode.NeedReCheckTips = true
    Contracts,
    [Unbuilt] RebornMask, // RebornMaskMode.NeedReCheckTips = true
    [Unbuilt] Mounts, // MountMode.checkCanAcitveMountTips
    Wardrobe,
}
