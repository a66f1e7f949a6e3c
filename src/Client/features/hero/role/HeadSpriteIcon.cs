using System.Collections;

namespace com.game.module.Role;

/// <summary>
/// A player's portrait, on an object with a sprite and a picture: the face of the calling, or the player's own photo. A photo is fetched
/// only when its tag differs from that of the copy on this machine, and all portraits of it share one texture.
/// </summary>
public sealed partial class HeadSpriteIcon : Component
{
    /// <summary>In pixels: all photos are made as small before they go to the store.</summary>
    public const int PhotoSize = 128;

    private const float LookEvery = 1, Beyond = 0.1f;
    private const string sqPath = "sq/sq", Square = "F_";

    private Sprite? spr_img;
    private Picture? tex_img;
    private ulong roleID;
    private byte job;
    private string eTag = "";
    private bool isRect, isPass, isShowSq, hasTexture, visible;
    private double upDateTime;

    /// <summary>The shared texture that this portrait holds, and the photo that it has asked for again because the copy was lost.</summary>
    private string? loadETag, refetched;

    private static RoleMode Mode => RoleMode.Instance;

    private string StoredTag => App.Settings.GetText(roleID + LocalVarConst.AVATAR_ETAG);

    /// <summary>The portrait of an object; one is put there if need be.</summary>
    public static HeadSpriteIcon On(SceneObject face) => face.GetOrAdd<HeadSpriteIcon>();

    /// <param name="EtagVal">The tag of the role's photo, as the server tells it.</param>
    /// <param name="isCommunityView">Only shows whether the player's own photo waits for its review.</param>
    public void SetInfo(ulong roleID, byte job, string? EtagVal, bool isRect = false, bool isCommunityView = false)
    {
        var isAnother = roleID != this.roleID;
        this.roleID = roleID;
        this.job = job;
        this.isRect = isRect;
        eTag = EtagVal ?? "";
        hasTexture = false;
        if (isCommunityView)
        {
            ShowReview();
            return;
        }
        isPass = Mode.HeadIconCheck(eTag) != "";
        if (isAnother)
        {
            isShowSq = false;
            ShowNormalAvatar();
            ClearCache();
        }
        _SetInfo();
    }

    public void _SetInfo()
    {
        if (!isPass)
        {
            ClearCache();
            ShowNormalAvatar();
        }
        else if (eTag == StoredTag) ShowCopy();
        else AppNet.main.ReqDowloadAvatar($"{roleID}");
    }

    public void ShowNormalAvatar()
    {
        if (isShowSq || hasTexture || !FindWidgets()) return;
        spr_img!.Enabled = true;
        tex_img!.Enabled = false;
        tex_img.Texture = null;
        spr_img.Atlas = AtlasManager.Instance.GetAtlas(AtlasUrl.CommonIcon);
        spr_img.SpriteName = (isRect ? Square : "") + Mode.GetPlayerHeadSpriteName(job);
    }

    public void SetFilePath(string url)
    {
        Log.Warning($"SetFilePath:{url}");
        CoroutineManager.StartCoroutine(LoadTexture("file://" + url));
    }

    public IEnumerator LoadTexture(string url)
    {
        var tag = eTag;
        if (!FindWidgets()) yield break;
        if (loadETag == tag)
        {
            hasTexture = true;
            yield break;
        }
        Texture? photo = null;
        yield return SharedPictures.Take(url, found => photo = found, key: tag, size: PhotoSize);
        if (IsDestroyed || eTag != tag || loadETag == tag)
        {
            if (photo != null) SharedPictures.Release(tag);
        }
        else if (photo != null)
        {
            ClearCache();
            Show(photo);
            loadETag = tag;
            hasTexture = true;
        }
        else if (eTag == RoleMode.UnderReview) ShowNormalAvatar();
        else if (refetched != tag)
        {
            refetched = tag;
            AppNet.main.ReqDowloadAvatar($"{roleID}");
        }
    }

    public void ClearCache()
    {
        if (loadETag != null) SharedPictures.Release(loadETag);
        loadETag = null;
    }

    public void OnImageUpdate(object sender, int code, object? param)
    {
        if (param as string != $"{roleID}") return;
        if (code == RoleMode.UPDATE_AVATAR_DELETE) ShowNormalAvatar();
        else if (code == RoleMode.UPDATE_AVATAR_IMAGE && StoredTag is var tag and not "")
        {
            eTag = tag; // textures are shared by the tag of what is in the file
            isPass = true;
            ShowCopy();
        }
    }

    public void _OnBecameVisible()
    {
        visible = true;
        _SetInfo();
        Mode.dataUpdatedWithParam += OnImageUpdate;
    }

    public void _OnBecameInvisible()
    {
        visible = false;
        RoleMode.Existing?.dataUpdatedWithParam -= OnImageUpdate;
    }

    protected override void OnCreate() => ShowNormalAvatar();

    /// <summary>Looks once a second whether it is on screen; not all portraits in the same frame.</summary>
    protected override void OnLateStep()
    {
        if (upDateTime == 0) upDateTime = Clock.RealTime - Randomizer.Range(0.1f, 0.5f);
        if (Clock.RealTime - upDateTime <= LookEvery || Camera.ForLayer(Object.Layer) is not { } camera) return;
        upDateTime = Clock.RealTime;
        var isSeen = camera.WorldToViewport(Transform.Position) is { X: >= -Beyond and <= 1 + Beyond, Y: >= -Beyond and <= 1 + Beyond };
        if (isSeen && !visible) _OnBecameVisible();
        else if (!isSeen && visible) _OnBecameInvisible();
    }

    protected override void OnDisable() => _OnBecameInvisible();

    protected override void OnDestroy() => ClearCache();

    private bool FindWidgets() => (spr_img ??= Get<Sprite>()) != null & (tex_img ??= Get<Picture>()) != null;

    private void ShowCopy()
    {
        if (Mode.GetAvatarImageFilePath($"{roleID}") is { } file) SetFilePath(file);
    }

    private void ShowReview()
    {
        if (roleID != MeVo.instance.Id) return;
        isShowSq = eTag == RoleMode.UnderReview;
        if (!isShowSq || BuiltIn.Picture(sqPath) is not { } sq || !FindWidgets()) return;
        Show(sq);
        ClearCache();
    }

    private void Show(Texture picture)
    {
        spr_img!.Enabled = false;
        tex_img!.Enabled = true;
        tex_img.Texture = picture;
    }
}
