namespace com.game.module.SystemSetting;

// Under which names the settings are kept on this device.
public sealed partial class SystemSettingMode
{
    public const string
        sectionSceneVolumn = "SceneVolumn",
        sectionEffectVolumn = "EffectVolumn",
        sectionHidePlayer = "HidePlayer",
        sectionHideMainViewChat = "HideMainViewChat",
        sectionWorldVoice = "WorldVoice",
        sectionGuildVoice = "GuildVoice",
        sectionTeamVoice = "TeamVoice",
        sectionPrivateVoice = "PrivateVoice",
        sectionGameQuality = nameof(sectionGameQuality),
        shieldFlowerEffect = nameof(shieldFlowerEffect),
        autoEatHpPercent = nameof(autoEatHpPercent),
        autoEatMpPercent = nameof(autoEatMpPercent),
        autoBuyHpPercent = nameof(autoBuyHpPercent),
        autoBuyMpPercent = nameof(autoBuyMpPercent),
        autoDestroy1 = nameof(autoDestroy1),
        autoDestroy2 = nameof(autoDestroy2),
        autoDestroy3 = nameof(autoDestroy3),
        autoDestroy4 = nameof(autoDestroy4),
        sysAutpPopupSelect = nameof(sysAutpPopupSelect),
        autoRevivePercent = nameof(autoRevivePercent),
        automaticallyAI = nameof(automaticallyAI),
        autoTaskAI = nameof(autoTaskAI),
        autoPickWhitePercent = nameof(autoPickWhitePercent),
        autoPickBluePercent = nameof(autoPickBluePercent),
        autoPickGoldPercent = nameof(autoPickGoldPercent),
        autoPickEatPercent = nameof(autoPickEatPercent),
        autoPickPercent = nameof(autoPickPercent),
        autoPickOtherPercent = nameof(autoPickOtherPercent);
}
