/*
 * Shows the old and the new look side by side with their levels. The caller first hands the old
 * level to setViweData, which also notes the present look, then lets the record change, then opens
 * the window. Init loads the burst of light and makes a click on the mask close the window;
 * HandleAfterOpenView fills both sides on each opening.
 */
namespace com.game.module.Wings;

/// <summary>Wings that are owned one by one have changed their look. Nothing in the game opens it; scripts may, while the wings' window is open.</summary>
[InTemplate(WingView.Template, "WingUpAlert")]
public sealed partial class WingUpAlert : BaseView<WingUpAlert>
{
    private const string Burst = "30017", Chime = "3017";
    private const float BurstScale = 1.2f;

    [Child] private UIWidgetContainer mask;
    /// <summary>
    /// In all three arrays index 0 is the old side and index 1 the new one.
    /// </summary>
    [Child("info/{0}", 2, From = 1)] private ItemContainer[] slots;
    [Child("info/name/label{0}", 2, From = 1)] private Label[] names;
    [Child("info/lv/label{0}", 2, From = 1)] private Label[] levels;

    /// <summary>
    /// Both are kept from setViweData until the opening, because by then the record holds only the
    /// new look.
    /// </summary>
    private int oldLv;
    private uint oldWingId;

    public override ShowTweenType isShowTween => ShowTweenType.SCALE;

    /// <summary>While the record still holds the old look.</summary>
    public void setViweData(int lv)
    {
        oldLv = lv;
        oldWingId = WingMode.Instance.Present;
    }

    protected override void Init()
    {
        mask.onClick = _ => CloseView();
        // The effect may finish loading late, so a test that the window's object still exists goes
        // along with the request.
        TipEffect.Load(Burst, gameObject!, () => gameObject != null, BgEffectCreatedCallback);
    }

    protected override void HandleAfterOpenView()
    {
        SoundMgr.Instance.PlayUIAudio(Chime);
        mask.Object.SetLayer(Layers.Viewport);
        Show(0, oldWingId);
        Show(1, WingMode.Instance.Present);
        levels[0].Text = Word("WingUpAlert_100", oldLv);
        levels[1].Text = $"{WingMode.Instance.Level}";
        gameObject!.SetActive(false); // all that begins with it begins anew
        gameObject.SetActive(true);
    }

    private static void BgEffectCreatedCallback(SceneObject obj)
    {
        obj.Transform.LocalPosition = new(-12.5f, 130, 0);
        // Emitters that are still inactive are scaled too. The factors multiply what is there, so
        // a second run on the same object would give 1.44 instead of 1.2.
        foreach (var emitter in obj.GetAllBelow<ParticleEmitter>(includeInactive: true))
        {
            emitter.StartSize *= BurstScale;
            emitter.StartSpeed *= BurstScale;
        }
        obj.SetLayer(Layers.TopUI);
    }

    /// <summary>
    /// An id without an item, such as 0 for no wings, empties the name and the slot, so nothing
    /// from an earlier opening remains.
    /// </summary>
    private void Show(int side, uint wingId)
    {
        var wings = BaseDataMgr.instance.Find<SysEquipVo>(wingId);
        names[side].Text = wings == null ? "" : ColorUtils.GetEquipColor(wings.color, wings.name);
        if (wings == null) slots[side].Clear();
        else slots[side].ShowKind(wingId);
    }
}
