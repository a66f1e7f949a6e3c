namespace com.game.manager;

public delegate void LoadCallBack(Atlas atlas);

/// <summary>The icon atlases that many panels share, by name. They are loaded after the first sign-in and stay.</summary>
public sealed class AtlasManager : Singleton<AtlasManager>, ISurvivesRelogin
{
    public const string Common = "common", Chat = "ChatAtlas", SkillIcon = "SkillIcon", MonsterHeadAtlas = "MonsterHeadAtlas";

    private readonly Dictionary<string, Atlas> atlasDic = [];

    [At(SignedIn.Atlases)]
    private static void AfterSignIn() => Instance.Init();

    public void Init()
    {
        LoadAtlas(AtlasUrl.CommonIconURL, AtlasUrl.CommonIcon, static icons => App.Graphics.Prepare(icons.Texture!), true, false); // the world begins with them
        LoadAtlas(AtlasUrl.CommonIcon1URL, AtlasUrl.CommonIcon1, loadCallBack: null, isCache: true, isfast: false);
        LoadAtlas(AtlasUrl.SkillIconURL, AtlasUrl.SkillIcon, loadCallBack: null, isCache: true, isfast: false);
        LoadAtlas(AtlasUrl.TitleIconURL, AtlasUrl.TitleIcon, loadCallBack: null, isCache: true, isfast: false);
        LoadAtlas(AtlasUrl.WardrobeURL, AtlasUrl.Wardrobe, loadCallBack: null, isCache: true, isfast: false);
        LoadAtlas("UI/Common/common.assetbundle", Common);
        LoadAtlas("UI/Icon/ChatIcon/ChatAtlas.assetbundle", Chat);
        LoadAtlas(AtlasUrl.MonsterHeadIconURL, MonsterHeadAtlas);
        LoadAtlas(AtlasUrl.ExperienceURl, AtlasUrl.Experience);
        LoadAtlas(AtlasUrl.CopyURL, AtlasUrl.Copy);
        LoadAtlas("UI/Role/RoleAtlas.assetbundle", "RoleAtlas");
        LoadAtlas("UI/Paintings/Paintings.assetbundle", "Paintings");
    }

    /// <summary>The callback gets the atlas at once when it is known; it is not called for a bundle without one.</summary>
    /// <param name="isCache">Keeps the atlas for everybody who asks by name.</param>
    public void LoadAtlas(string url, string name, LoadCallBack? loadCallBack, bool isCache, bool isfast)
    {
        if (atlasDic.TryGetValue(name, out var known))
        {
            loadCallBack?.Invoke(known);
            return;
        }
        AssetManager.Instance.LoadAsset<SceneObject>(url, loaded =>
        {
            if (loaded?.Get<Atlas>() is not { } atlas) return;
            if (isCache) atlasDic.TryAdd(loaded.Name, atlas); // each atlas bears its own name
            loadCallBack?.Invoke(atlas);
        }, name, isFast: isfast);
    }

    public void LoadAtlas(string url, string name) => LoadAtlas(url, name, loadCallBack: null, isCache: true, isfast: false);

    public Atlas? GetAtlas(string? name)
    {
        if (string.IsNullOrEmpty(name)) return null;
        if (atlasDic.TryGetValue(name, out var atlas)) return atlas;
        Log.Error("Can't find in Atlas Cache , Please Load it first!");
        return null;
    }
}
