namespace com.game.manager;

/// <summary>
/// Plays all sounds of the game by their ids: music, the interface, skills, speech. Each sound is a bundle of its own, loaded when it is
/// first heard. What was recorded in the chat is played by the other part of the class.
/// </summary>
public sealed partial class SoundMgr
{
    private const int MostOfOneSound = 3;

    /// <summary>Sounds on while everything else falls silent.</summary>
    private const string Unstoppable = SoundId.Sound_CopyChallenge;

    private readonly List<SoundPlayer> soundList = [];
    private readonly HashSet<string> loadSound = [];

    public static SoundMgr Instance { get; } = new();

    /// <summary>How loud is what loops: the music.</summary>
    public float SceneVolumn
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            foreach (var player in Players)
                if (player.Loop) player.Volumn = field;
        }
    } = 0.5f;

    /// <summary>How loud is what is heard once. At 0 such sounds are not even loaded.</summary>
    public float EffectVolumn
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            foreach (var player in Players)
                if (!player.Loop) player.Volumn = field;
        }
    } = 0.7f;

    public bool Mute
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var player in Players) player.Mute = value;
        }
    }

    /// <summary>Linked skills silence it later.</summary>
    public string lastSkillSoundId { get; private set; } = "";

    /// <summary>A fight asks for the same few again and again.</summary>
    private readonly Dictionary<string, string> skillSoundPaths = [];

    private List<SoundPlayer> Players
    {
        get
        {
            soundList.RemoveAll(static player => player.IsGone);
            return soundList;
        }
    }

    public static string GetSceneSoundAssetPath(string id) => $"Music/Scene/{id}.assetbundle";
    public static string GetSkillSoundAssetPath(string id) => $"Music/Skill/{id}.assetbundle";
    public static string GetUISoundAssetPath(string id) => $"Music/UI/{id}.assetbundle";
    public static string GetSpeechSoundAssetPath(string id, string? roleType) => $"Music/Speech/{(string.IsNullOrEmpty(roleType) ? "" : roleType + "/")}{id}.assetbundle";

    public void PlaySceneAudio(string? soundId, bool isLoop)
    {
        if (!string.IsNullOrEmpty(soundId)) PlayClip(soundId, GetSceneSoundAssetPath(soundId), isLoop, SceneVolumn, 0);
    }

    /// <param name="mustPlay">Plays it again although it is still to be heard.</param>
    public void PlayUIAudio(string? soundId, float delay = 0, bool mustPlay = false)
    {
        if (EffectVolumn == 0 || string.IsNullOrEmpty(soundId) || !mustPlay && IsPlaying(soundId)) return;
        PlayClip(soundId, GetUISoundAssetPath(soundId), false, EffectVolumn, delay);
    }

    public void PlaySkillAudio(string? soundId, float delay = 0, float volumnRadio = 1, bool loop = false)
    {
        if (EffectVolumn == 0 || string.IsNullOrEmpty(soundId) || soundId == "0") return;
        lastSkillSoundId = soundId;
        if (!skillSoundPaths.TryGetValue(soundId, out var path)) skillSoundPaths[soundId] = path = GetSkillSoundAssetPath(soundId);
        PlayClip(soundId, path, loop, EffectVolumn * volumnRadio, delay);
    }

    /// <param name="roleType">Whose voice it is, if several heroes say it.</param>
    public void PlaySpeechAudio(string? soundId, string? roleType = "", float delay = 0)
    {
        if (EffectVolumn == 0 || string.IsNullOrEmpty(soundId)) return;
        PlayClip(soundId, GetSpeechSoundAssetPath(soundId, roleType), false, EffectVolumn, delay);
    }

    public bool IsPlaying(string soundId) => Players.Exists(player => player.soundId == soundId && player.IsPlaying);

    public void StopAll()
    {
        foreach (var player in Players)
            if (player.soundId != Unstoppable) player.Stop();
    }

    public void Stop(string soundId, bool isAll)
    {
        foreach (var player in Players)
        {
            if (player.soundId != soundId || !player.IsPlaying) continue;
            player.Stop();
            if (!isAll) return;
        }
    }

    [At(Relogin.Sounds)]
    private static void Silence()
    {
        Instance.StopAll();
        Instance.Clear();
        Instance.Mute = false; // nobody hears any more that a clip of the chat has ended
    }

    /// <summary>On a change of map. Loads that are on their way then reach nobody.</summary>
    [At(ClearingScene.Sounds)]
    public void Clear()
    {
        loadSound.Clear();
        DisposeWhere(static player => player.soundId != Unstoppable || !player.IsPlaying);
    }

    /// <summary>Lets go of what is no longer heard, and of its bundles.</summary>
    public void IntervalUpdate()
    {
        foreach (var player in Players)
            if (!player.IsPlaying) AssetManager.Instance.releaseUrl(player.filename);
        DisposeWhere(static player => !player.IsPlaying);
    }

    private void PlayClip(string soundId, string assetBundleName, bool loop, float volumn, float delay)
    {
        if (loadSound.Contains(assetBundleName) || TimesPlaying(soundId) >= MostOfOneSound) return;
        if (AssetManager.Instance.TryGetCached(assetBundleName, out var cached)) Play(cached as AudioClip, soundId, assetBundleName, loop, volumn, delay);
        else LoadAndPlay(soundId, assetBundleName, loop, volumn, delay);
    }

    private int TimesPlaying(string soundId)
    {
        var count = 0;
        foreach (var player in Players)
            if (player.soundId == soundId && player.IsPlaying) count++;
        return count;
    }

    private void LoadAndPlay(string soundId, string assetBundleName, bool loop, float volumn, float delay)
    {
        loadSound.Add(assetBundleName);
        AssetManager.Instance.LoadAsset<AudioClip>(assetBundleName, clip =>
        {
            loadSound.Remove(assetBundleName);
            Play(clip, soundId, assetBundleName, loop, volumn, delay);
        }, soundId);
    }

    private void Play(AudioClip? clip, string soundId, string assetBundleName, bool loop, float volumn, float delay)
    {
        if (clip == null || GetUnusedPlayer() is not { } player) return;
        AssetManager.Instance.retainUrl(assetBundleName);
        player.soundId = soundId;
        player.filename = assetBundleName;
        player.Clip = clip;
        player.Loop = loop;
        player.Volumn = volumn;
        player.Delay = delay;
        player.Mute = Mute;
        player.Play();
    }

    /// <summary>Every player holds on to the bundle of its sound until it gets another one.</summary>
    private SoundPlayer? GetUnusedPlayer()
    {
        if (Players.Find(static player => !player.IsPlaying) is { } idle)
        {
            AssetManager.Instance.releaseUrl(idle.filename, false);
            return idle;
        }
        if (SoundPlayer.GetAudioListener() is not { } listener) return null;
        soundList.Add(new(listener));
        return soundList[^1];
    }

    private void DisposeWhere(Predicate<SoundPlayer> match)
    {
        foreach (var player in Players.FindAll(match)) player.Dispose();
    }
}
