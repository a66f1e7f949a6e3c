namespace com.world.bases;

// What surrounds a player: the stars of the mount, the suit's refinement, meditation, and the moment after revival.
public partial class PlayerDisplay
{
    private const string Revived = "1000", MountStars = "20067";
    private const byte ShinesFromStar = 12;

    private SceneObject? effectRefine, effectMountStar;
    private EffectControler? goMeditation;
    private byte star;

    /// <summary>The effect that the suit's refinement asks for. One that has been reached is never taken back.</summary>
    public string effectRefineName { get; private set; } = "";

    public bool ShowEffectMountStar
    {
        get;
        set
        {
            field = value;
            if (Vo != null) ShowStars(Vo.MountStar);
        }
    } = true;

    public void SetEffectMountStar(byte star)
    {
        this.star = star;
        ShowStars(star);
    }

    private void ShowStars(byte star)
    {
        if (effectMountStar.Exists) effectMountStar.SetActive(star >= ShinesFromStar && ShowEffectMountStar);
    }

    /// <summary>Takes a loaded glow for the mount; the first one stays.</summary>
    public void effectMountStarLoadComplete(SceneObject? go, PlayerDisplay? owner)
    {
        if (go == null || effectMountStar.Exists || owner is not { GoBase.IsDestroyed: false }) return;
        effectMountStar = SceneObject.Copy(go, owner.GoBase);
        CommonEffectControler.DoGameObject(effectMountStar, UrlUtils.GetMainEffectUrl(MountStars));
        ShowStars(star);
    }

    public static string getEffectRefineName(ushort refine) => refine switch { < 12 => "", < 24 => "20063", < 36 => "20064", < 48 => "20065", _ => "20066" };

    public void SetEffectRefine(ushort refine)
    {
        if (getEffectRefineName(refine) is { Length: > 0 } name) effectRefineName = name;
    }

    /// <summary>Takes a loaded effect of refinement, unless another one is wanted by now.</summary>
    public void effectRefineLoadComplete(SceneObject? go, PlayerDisplay? owner)
    {
        if (go == null || owner is not { GoBase.IsDestroyed: false } || go.Name != effectRefineName) return;
        Dispose(effectRefine);
        effectRefine = SceneObject.Copy(go, owner.GoBase);
    }

    /// <summary>Nobody can hurt the player until the light has gone out.</summary>
    public void ShowInvincibleEffect()
    {
        if (GetVo() is not { } role || !GoCloth.Exists) return;
        role.IsUnbeatable = true;
        EffectMgr.Instance.CreateMainFollowEffect(Revived, GoCloth, autoDestroy: false, playedCallBack: () => role.IsUnbeatable = false);
    }

    public bool HasMeditationLight => goMeditation.Exists;

    /// <summary>Sends for the light of meditation when the player has begun.</summary>
    public void LightMeditation()
    {
        if (HasMeditationLight || GetVo()?.IsMeditation() != true || GoCloth is not { ActiveInWorld: true }) return;
        EffectMgr.Instance.CreateMainFollowEffect(EffectId.Main_Meditation, GoBase, autoDestroy: false, createdCallBack: light =>
        {
            if (light.Exists && GoBase.Exists) MeditationEffect(light);
        });
    }

    /// <summary>Ends the light of meditation when the player has risen, or is not seen.</summary>
    public virtual void SetMeditationEffect()
    {
        if (goMeditation == null || GetVo()?.IsMeditation() == true && GoCloth is { ActiveInWorld: true }) return;
        SetTitleVisible(true);
        DropMeditation();
    }

    /// <summary>Takes a loaded light of meditation over.</summary>
    public void MeditationEffect(SceneObject obj)
    {
        DropMeditation();
        goMeditation = obj.Get<EffectControler>();
        var meditates = GetVo()?.IsMeditation() == true && Controller != null;
        SetTitleVisible(meditates);
        if (!meditates) DropMeditation();
    }

    private void DropMeditation()
    {
        if (goMeditation.Exists) goMeditation.Clear(true);
        goMeditation = null;
    }
}
