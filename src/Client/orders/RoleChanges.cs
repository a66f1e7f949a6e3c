namespace com.game;

/// <summary>The purses have changed: features whose dots depend on money look again.</summary>
[Order]
public enum MoneyChanged
{
    [Unbuilt] Gems, // RuneMode.NeedReCheckTips
    [Unbuilt] Wings, // WingNewMode.NeedReCheckTips
    [Unbuilt] Strengthening, // AlchemyMode.NeedStrenCheckTips
    [Unbuilt] DivineWeapon, // ShenBingMode.NeedReCheckTips
    [Unbuilt] GuardianSprite, // GuardSpriteMode.NeedReCheckTips
    [Unbuilt] Mount, // MountAdvanceMode.NeedReCheckTips
    [Unbuilt] Treasures, // TrumpMode.NeedReCheckTips
    [Unbuilt] Polish, // PolishMode.NeedCheckShowTips
    [Unbuilt] Refining, // AlchemyMode.RefineShowTipOpened and NeedReCheckRefine
    [Unbuilt] Souls, // SoulMode.NeedSoulCheckTips
    [Unbuilt] Dancer, // DancerMode.NeedReCheckTips
    [Unbuilt] FightSpirit, // FightAwakeMode.NeedReCheckTips
    [Unbuilt] Spellbook, // SpellbookMode.NeedReCheckTips
    [Unbuilt] Composing, // IdentifyMode.ShowComposeTip
    [Unbuilt] RebornMask, // RebornMaskMode.NeedReCheckTips
    [Unbuilt] Wardrobe, // ClosetMode.NeedReCheckTips
}

/// <summary>The player has gained a level. RoleMode has the old one and the new one, and has told its listeners.</summary>
[Order]
public enum LevelGained
{
    MainTask,
    [Unbuilt] Guild, // GuildMode.NeedReCheckTips
    [Unbuilt] UpgradeTip, // RoleUpgradeTip.CheckAndOpenTip(oldLevel, newLevel)
    [Unbuilt] Activities, // ExperienceMode.checkQiPqoTips
    [Unbuilt] DivineWeapon, // ShenBingMode.NeedReCheckActive
    BetterEquipment,
    [Unbuilt] Composing, // IdentifyMode.ShowComposeTip
    [Unbuilt] RebornMask, // RebornMaskMode.NeedReCheckTips
    [Unbuilt] Forging, // IdentifyMode.NeedForGingCheckTips
    Share,
    [Unbuilt] Strengthening, // AlchemyMode.NeedStrenCheckTips
    SkillButtons,
    [Unbuilt] Guides, // GuideScriptManager.TriggerGuide(newLevel, 5)
    [Unbuilt] SummonedBoss, // BossRandomMode.RequestOpenView, 47_1, when the level is the one at which BossRandomNewView opens
}
