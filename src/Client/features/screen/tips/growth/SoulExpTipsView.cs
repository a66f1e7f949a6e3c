/*
 * Shows a soul's name, its icon and the experience it gives, in a popup placed by the click.
 * openView stores the soul before it opens the view, because HandleAfterOpenView reads it.
 */
namespace com.game.module.Tips;

/// <summary>What a soul gives to the one that swallows it.</summary>
public sealed partial class SoulExpTipsView : TipView<SoulExpTipsView>
{
    [Child("soul")] private SceneObject soulItemGo;
    [Child("name")] private Label txtName;
    [Child("exp")] private Label txtExp;
    [Child("btn_close")] private Button btnClose;
    [Child] private UIWidgetContainer mask;
    [Child] private Sprite tipsbg;

    private PSoul pSoul;

    public override string url => "UI/Tips/SoulTips/SoulExpTipsView.assetbundle";
    public override ShowTweenType isShowTween => ShowTweenType.ALPHA;
    public override bool isDestroy => true;
    protected override Sprite Frame => tipsbg;

    public void openView(PSoul data, PopupRule rule, float clickX, float clickY)
    {
        pSoul = data;
        OpenAt(rule, clickX, clickY);
    }

    /// <summary>
    /// One line for each attribute, in the order in which the dictionary yields them; an empty
    /// dictionary gives an empty text.
    /// </summary>
    public string GetAttrStr(Dictionary<PropertyConst, int> dic) =>
        string.Join('\n', dic.Select(static attribute => VoUtils.RoleAttrFormat1((int)attribute.Key, $"{attribute.Value}")));

    protected override void Init() => CloseOn(mask, btnClose);

    protected override void HandleAfterOpenView()
    {
        btnClose.SetActive(Stays);
        // A soul id without a data row leaves name, experience and icon as they were.
        if (BaseDataMgr.instance.GetDataById<SysSoul>(pSoul.soulId) is not { } sysSoul) return;
        txtName.Text = ColorUtils.GetEquipColor((int)sysSoul.color, sysSoul.name);
        txtExp.Text = Word("SoulExpTipsView_100", sysSoul.swallow_exp);
        soulItemGo.GetOrAdd<SoulItemBase>().Init(soulItemGo, pSoul);
    }
}
