using com.world.bases;

using com.game.module.Chat;

namespace com.game.module.SystemSetting;

/// <summary>
/// What the player prefers. Setting a value applies it at once; it is kept when <see cref="SaveSystemSettingToLocal"/> is called.
/// What automatic fighting may do, and what the server keeps, are in the other parts of the class.
/// </summary>
public sealed partial class SystemSettingMode : BaseMode<SystemSettingMode>
{
    public const int ShowButtonUpdate = 1, UpdateHookReward = 10, UpdateHookTime = 11;

    /// <summary>Leaves out the effects of hits: while the game runs slowly, never, or always.</summary>
    public const uint GAME_QUALITY_FILTER = 0, GAME_QUALITY_GOOD = 1, GAME_QUALITY_BAD = 2;

    // ---- sound, in percent -------------------------------------------------------------------------------------------

    [Kept(sectionSceneVolumn, (int)GameConst.DefaultSceneVolumn)]
    public uint SceneVolumn { get => (uint)MathF.Round(SoundMgr.Instance.SceneVolumn * 100); set => SoundMgr.Instance.SceneVolumn = value / 100f; }

    [Kept(sectionEffectVolumn, (int)GameConst.DefaultEffectVolumn)]
    public uint EffectVolumn { get => (uint)MathF.Round(SoundMgr.Instance.EffectVolumn * 100); set => SoundMgr.Instance.EffectVolumn = value / 100f; }

    public bool Mute { get => SoundMgr.Instance.Mute; set => SoundMgr.Instance.Mute = value; }

    // ---- what is shown -----------------------------------------------------------------------------------------------

    [Kept(sectionHidePlayer)]
    public bool HidePlayer
    {
        get;
        set
        {
            field = value;
            AppMap.Instance.ShowOtherPlayer(!HidePlayerInMap);
        }
    }

    [Kept(sectionHideMainViewChat)]
    public bool HideMainViewChat
    {
        get;
        set
        {
            field = value;
            ChatSmallView.Existing?.ShowLines();
        }
    } = true;

    public uint GameQuality { get; set; }

    [Kept(sectionGameQuality, IsWorld = true)]
    private uint KeptQuality { get => GameQuality; set => GameQuality = value == GAME_QUALITY_GOOD ? value : GAME_QUALITY_FILTER; }

    /// <summary>Leaves out the great bouquets.</summary>
    [Kept(shieldFlowerEffect)] public bool FlowerEffectvalue { get; set; }

    /// <summary>Hits may shake the camera.</summary>
    public bool CritShake { get; set; } = true;

    public bool ShowButton
    {
        get;
        set
        {
            field = value;
            DataUpdate(ShowButtonUpdate);
        }
    } = true;

    /// <summary>On maps where players meet to fight or to feast, they see each other whatever they prefer.</summary>
    public bool HidePlayerInMap => (HidePlayer || StoryView.HoldsStage) && MapParser.Instance is
    {
        IsPVPMap: false, isBraveDuel: false, IsGuildPreBattleMap: false, IsLuanDou: false, IsZiFuFight: false, IsCrystal: false,
        IsMarryMap: false, IsKingWar: false, IsPartyMap: false,
    };

    // ---- voice messages that play by themselves ------------------------------------------------------------------------

    [Kept(sectionWorldVoice)] public bool WorldVoice { get; set; }
    [Kept(sectionGuildVoice)] public bool GuildVoice { get; set; }
    [Kept(sectionTeamVoice)] public bool TeamVoice { get; set; }
    [Kept(sectionPrivateVoice)] public bool PrivateVoice { get; set; }

    public bool IsAutoVoice(byte channel) => channel switch { 1 => WorldVoice, 3 => GuildVoice, 4 => TeamVoice, 7 => PrivateVoice, _ => false };

    // ---- keeping -----------------------------------------------------------------------------------------------------

    /// <summary>Each role has its own.</summary>
    [At(RoleEntered.LocalSettings)]
    public void ReadSystemSettingFromLocal() => KeptSettings.Load(this);

    /// <summary>The next sign-in sounds like this role's game, too.</summary>
    public void SaveSystemSettingToLocal()
    {
        KeptSettings.Save(this);
        App.Settings.SetInt(sectionSceneVolumn, (int)SceneVolumn);
        App.Settings.SetInt(sectionEffectVolumn, (int)EffectVolumn);
    }

    /// <summary>Before a role is known, what holds for the whole device.</summary>
    [At(SignedIn.Settings)]
    public static void GetSystemSettingFromLocal()
    {
        var (mode, store) = (Instance, App.Settings);
        if (store.GetInt(sectionSceneVolumn, -1) is >= 0 and var music) mode.SceneVolumn = (uint)music;
        if (store.GetInt(sectionEffectVolumn, -1) is >= 0 and var effects) mode.EffectVolumn = (uint)effects;
        var hides = store.GetInt(sectionHidePlayer) == 1;
        if (hides != mode.HidePlayer) mode.HidePlayer = hides;
        mode.HideMainViewChat = store.GetInt(sectionHideMainViewChat, 1) == 1;
    }
}
