/*
 * Shows a treasure's record from before an upgrade beside its current one, with a title for a
 * gained star or grade. OpenView keeps the old record and the kind of upgrade; HandleAfterOpenView
 * then looks up the current record by the old one's trumpId and fills both sides. Closing clears
 * trumpVoOld in TrumpMode, which TrumpInfoView reads as the earlier record when a treasure
 * changes.
 */
namespace com.game.module.Trump;

/// <summary>A treasure before and after it has gained a star or a grade.</summary>
[InTemplate(TrumpOperationView.Template, "trumpEvloveUp")]
public sealed partial class TrumpEvloveUpView : BaseView<TrumpEvloveUpView>
{
    private const string Fanfare = "3017", Rays = "30017";

    [Child] private UIWidgetContainer mask;
    [Child("info/1")] private TrumpContainer before;
    [Child("info/2")] private TrumpContainer after;
    [Child("info/title1")] private Sprite spTitle;
    [Child("info/desc")] private SceneObject goDesc;
    [Child("info/skill")] private SceneObject goSkill;
    [Child("info/skill/icon")] private SceneObject goSkillIcon;
    [Child("info/skill/name")] private Label labelSkillName;
    [Child("info/skill/desc")] private Label labelSkillDesc;

    private TrumpVo trumpOldVo = null!;
    private Type type;

    public enum Type { UpStar, UpQuality }

    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;

    /// <summary>Without both records there is nothing to compare.</summary>
    public void OpenView(TrumpVo? oldVo, Type type)
    {
        if (oldVo == null || !TrumpMode.Instance.IsOwnTrumpById(oldVo.trumpId)) return;
        trumpOldVo = oldVo;
        this.type = type;
        OpenView();
    }

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        var now = TrumpMode.Instance.GetTrumpById(trumpOldVo.trumpId)!;
        // Skills are compared only after a grade. After a star learned stays null, so the skill
        // block is hidden and the method returns early.
        var learned = type == Type.UpQuality ? getAddSkill(now) : null;
        SoundMgr.Instance.PlayUIAudio(Fanfare, 0, mustPlay: false);
        EffectMgr.Instance.CreateUIEffect(Rays, spTitle.Transform.Position);
        before.initContainer(TrumpContainer.UsualHold).setTrumpVO(trumpOldVo, false);
        after.initContainer(TrumpContainer.UsualHold).setTrumpVO(now, false);
        spTitle.SpriteName = type == Type.UpStar ? "jinhuachenggong" : "pinjietisheng";
        goDesc.SetActive(type == Type.UpStar);
        goSkill.SetActive(learned != null);
        if (learned == null) return;
        TrumpLogic.setSkillItem(learned, goSkillIcon, isGray: false, isLock: false);
        labelSkillName.Text = learned.name;
        labelSkillDesc.Text = learned.desc;
    }

    protected override void HandleBeforeCloseView() => TrumpMode.Instance.trumpVoOld = null;

    /// <summary>
    /// Finds the first skill that was closed in the old record and is open under the same id in the
    /// new one. If skill 5 was closed and is now open, its skillInfo is returned; if nothing
    /// opened, the result is null.
    /// </summary>
    private SysSkillBaseVo? getAddSkill(TrumpVo now) =>
        trumpOldVo.normalSkillList.Find(old => !old.isOpen && now.normalSkillList.Exists(skill => skill.id == old.id && skill.isOpen))?.skillInfo;
}
