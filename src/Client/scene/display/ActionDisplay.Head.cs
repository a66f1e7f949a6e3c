namespace com.world.bases;

// Over an actor float a health bar and what it says.
public partial class ActionDisplay
{
    private const string Foreground = "foreground", FriendBar = "gwxt_1", FoeBar = "gwxt";

    protected ProgressBar? _healthSlider;
    protected SceneObject? _nickName, _speakObject;
    protected UIFollowTarget? _healthFollowTarget;
    private Timer? speech;

    public Label? SpeakLabel { get; private set; }

    public void InitSpeakView(SceneObject speakView)
    {
        _speakObject = speakView;
        SpeakLabel = speakView.Find("msg")?.Get<Label>() ?? speakView.GetBelow<Label>(includeInactive: true);
        speakView.Find("gantanhao")?.SetActive(false);
        speakView.SetActive(false);
    }

    /// <summary>Takes a health bar over. Who shows it, and when, is up to the kind of actor.</summary>
    public virtual void InitHealthView(SceneObject healthView)
    {
        _healthSlider = healthView.Find("health")?.Get<ProgressBar>();
        if (Vo is TrumpVo or PlayerVo) ShowHealth();
        healthView.SetActive(false);
    }

    protected void ShowHealth()
    {
        if (Vo is BaseRoleVo role) _healthSlider?.Value = role.Hp == 0 ? 0 : (float)role.CurHp / role.Hp;
    }

    /// <summary>The bar with all that belongs to it.</summary>
    protected SceneObject? HealthBar => _healthSlider is { IsDestroyed: false } slider ? slider.Object.Parent : null;

    protected void ShowBar(bool visible)
    {
        HealthBar?.SetActive(visible);
        if (_healthSlider.Exists) _healthSlider.Object.SetActive(visible);
    }

    public void HpViewHide() => HealthBar?.SetActive(false);

    /// <summary>The colour of the bar tells whether the player fights the actor, or whoever is its master.</summary>
    internal void ShowSide(PlayerVo? master) =>
        SetGoHealthStyle(master != null && SkillMode.Instance.CheckEmenyByFightMode(MeVo.instance, master) ? 0 : 1);

    /// <summary>1 for friends, 0 for foes.</summary>
    public void SetGoHealthStyle(int style)
    {
        if (style is 0 or 1 && _healthSlider.Exists) _healthSlider.Object.Get<Sprite>(Foreground)?.SpriteName = style == 1 ? FriendBar : FoeBar;
    }

    /// <summary>Lets the actor say something for a while.</summary>
    protected void Say(string text, float seconds)
    {
        if (!_speakObject.Exists) return;
        _speakObject.SetActive(true);
        SpeakLabel?.Text = text;
        _speakObject.Get<UIFollowTarget>()?.Place();
        Timers.Replace(ref speech, seconds, RemoveWord);
    }

    public void RemoveWord()
    {
        if (_speakObject.Exists) _speakObject.SetActive(false);
    }
}
