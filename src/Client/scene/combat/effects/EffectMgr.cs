using System.Numerics;

namespace com.world.bases;

/// <summary>
/// The one way to visual effects. An order waits in a queue of which one starts a frame; its template is then copied under a holder, which is
/// parked when the effect ends and serves the next order of the same path. So whoever keeps a holder must forget it when the effect has ended.
/// </summary>
public sealed partial class EffectMgr
{
    public const string MAIN_EFFECT_LAYER = "Default", UI_EFFECT_LAYER = "UIEffect";

    private const float BeforeCamera = 40, EggTime = 3;

    /// <summary>With more orders waiting than this, hits go without an effect.</summary>
    private const int MostWaitingForHits = 2;

    public static EffectMgr Instance { get; } = new();

    /// <summary>While a script sets this, skills show nothing.</summary>
    public static bool isSkillEffectReturn { get; set; }

    /// <summary>The effect that was last asked for over the interface.</summary>
    public string Id { get; private set; } = "";

    // ---- over the interface --------------------------------------------------------------------------------------------

    /// <param name="pos">A place in the world of the interface, such as a widget's position.</param>
    /// <param name="isFast">It does not wait in the queue.</param>
    public void CreateUIEffect(
        string effectId, Vector3 pos, Action? playedCallBack = null, bool needCache = true, Action<SceneObject?>? createdCallBack = null,
        bool isFullUI = false, bool isAbsUrl = false, bool isFast = false)
    {
        Id = effectId;
        CreateInternalUIEffect(isAbsUrl ? effectId : UrlUtils.GetUIEffectUrl(effectId), pos, playedCallBack, needCache, createdCallBack, isFullUI, isFast);
    }

    public void CreateStoryMovieEffect(string effectId, Vector3 pos, Action? playedCallBack = null) =>
        CreateInternalUIEffect(UrlUtils.GetStoryMovieEffectUrl(effectId), pos, playedCallBack, true, null, false, false);

    public void CreateInternalUIEffect(
        string url, Vector3 pos, Action? playedCallBack, bool needCache, Action<SceneObject?>? createdCallBack, bool isFullUI, bool isFast)
    {
        var camera = EffectCameraMgr.Instance;
        if (url != "") camera.OpenCamera();
        CreateEffect(new()
        {
            URL = url, BasePosition = pos with { Z = camera.CameraPosition.Z + BeforeCamera }, PlayedCallback = playedCallBack,
            CreatedCallback = createdCallBack, AutoDestroy = true, UIEffect = true, NeedCache = needCache, isFullScreen = isFullUI,
            LastTime = url == UrlUtils.GetUIEffectUrl(EffectId.EGG_EFFECT) ? EggTime : 0,
        }, isFast);
    }

    // ---- in the scene --------------------------------------------------------------------------------------------------

    public void CreateMainEffect(
        string effectId, Vector3 pos, bool autoDestroy = true, Action? playedCallBack = null, bool needCache = true, float lastTime = 0,
        float baseY = 0, Action<SceneObject?>? createdCallback = null, bool isAbsUrl = false, bool needRotation = true) =>
        CreateInternalMainEffect(MainUrl(effectId, isAbsUrl), pos, autoDestroy, playedCallBack, needCache, lastTime, createdCallback, baseY, needRotation);

    public void CreateStorySceneEffect(string effectId, Vector3 pos, Action? playedCallBack = null, Action<SceneObject?>? createdCallBack = null) =>
        CreateInternalMainEffect(UrlUtils.GetStorySceneEffectUrl(effectId), pos, true, playedCallBack, true, 0, createdCallBack, 0, true);

    public void CreateInternalMainEffect(
        string url, Vector3 pos, bool autoDestroy, Action? playedCallBack, bool needCache, float lastTime, Action<SceneObject?>? createdCallBack,
        float baseY, bool needRotation) => CreateEffect(new()
    {
        URL = url, BasePosition = pos, AutoDestroy = autoDestroy, PlayedCallback = playedCallBack, NeedCache = needCache, LastTime = lastTime,
        CreatedCallback = createdCallBack, NeedRotationForMain = needRotation,
    }, false);

    /// <summary>An effect that stays with its target. One that loops goes on where the target was until somebody ends it.</summary>
    public void CreateMainFollowEffect(
        string effectId, SceneObject target, Vector3 offset = default, bool autoDestroy = true, Action? playedCallBack = null,
        Action<SceneObject?>? createdCallBack = null, bool needCache = true, bool isAbsUrl = false, bool rotationForMain = false) => CreateEffect(new()
    {
        URL = MainUrl(effectId, isAbsUrl), Target = target, BasePosition = target.Transform.Position, Offset = offset, AutoDestroy = autoDestroy,
        PlayedCallback = playedCallBack, CreatedCallback = createdCallBack, NeedCache = true, NeedRotationForMain = rotationForMain,
    }, false);

    private static string MainUrl(string effectId, bool isAbsUrl) => isAbsUrl ? effectId : UrlUtils.GetMainEffectUrl(effectId);

    // ---- of skills -----------------------------------------------------------------------------------------------------

    /// <param name="checkCache">It may be left out when much is going on.</param>
    /// <param name="exec">It passes the queue: the player's own casts do.</param>
    public void CreateSkillEffect(Effect vo, bool checkCache, bool exec)
    {
        if (isSkillEffectReturn || checkCache && effectVos.Count > MostWaitingForHits) GiveUp(vo);
        else if (exec) CreateSoon(vo);
        else CreateEffect(vo, false);
    }

    private void CreateSoon(Effect vo) => Timers.After(0, () => CreateEffect(vo, true));

    public void ShowBeAttackedEffect(ActionVo? vo, Vector3 point, Quaternion rotation, float y, Action? callback = null)
    {
        if (vo != null) ShowBeAttackedEffect(vo.SkillId, vo.HurtEffectIndex, vo.IsBullet, point, rotation, y, callback);
    }

    public void ShowBeAttackedEffect(uint skillId, int index, bool isBullet, Vector3 point, Quaternion rotation, float y, Action? callback = null)
    {
        if (callback == null && effectVos.Count > MostWaitingForHits) return;
        if (SkillController.GetTargetEffectId(skillId, index, isBullet) is not { Length: > 0 } effectId) return;
        CreateSkillEffect(new()
        {
            URL = UrlUtils.GetSkillEffectUrl(effectId), BasePosition = point, Offset = new(0, y, 0),
            EulerAngles = Angles.ToEuler(rotation) - new Vector3(0, 180, 0), Zoom = 1, NeedCache = true, PlayedCallback = callback,
        }, true, false);
    }

    // ---- ahead of need -------------------------------------------------------------------------------------------------

    /// <summary>Loads a template and parks one more holder of it.</summary>
    public void CacheEffect(string url, Action<SceneObject?>? callback = null) => CreateInternalEffect(
        new() { URL = url, NeedCache = true, UIEffect = url.Contains("UI/", StringComparison.Ordinal), CreatedCallback = callback }, isCache: true, isFast: true);

    public void PreloadUIEffect(string effectId, Action<SceneObject?>? callback = null) => CacheEffect(UrlUtils.GetUIEffectUrl(effectId), callback);
}
