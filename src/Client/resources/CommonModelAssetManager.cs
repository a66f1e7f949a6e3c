namespace com.game.manager;

/// <summary>The small things that every actor may need: an arrow, a shadow, a guide's light. Callers make their own copies.</summary>
public sealed class CommonModelAssetManager
{
    public const string Url = "Common/Model/ModelCommon.assetbundle";

    private SceneObject? template;

    public static CommonModelAssetManager Instance { get; } = new();

    [At(SignedIn.CommonModels)]
    private static void AfterSignIn() => Instance.Init();

    public void Init() => AssetManager.Instance.LoadAsset<SceneObject>(Url, loaded => template = loaded, isFast: true);

    /// <summary>Nothing before the bundle has come.</summary>
    public SceneObject? GetFootArrowObject() => template?.Find("FootArrow");

    public SceneObject? GetFootShadowObject() => template?.Find("FootShadow");

    public SceneObject? GetGuideEffectObject() => template?.Find("GuideEffect");
}
