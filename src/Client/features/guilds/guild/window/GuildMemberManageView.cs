/*
 * Lets a manager set the lowest level for applicants, by typing it or stepping with two arrows.
 * The input box itself holds the pending value: Typed reads it, the arrows write it back, and
 * Confirm stores and sends it. Present supplies the limit in force, or the minimum without guild
 * data.
 */
namespace com.game.module.Guild;

/// <summary>From which level on players may apply.</summary>
public sealed partial class GuildMemberManageView : GuildWindow<GuildMemberManageView>
{
    private const int HighestLevel = 150;

    [Child] private SceneObject limit;
    [Child("limit/input")] private TextInput input;
    [Child("limit/btn_left")] private Button btnLeft;
    [Child("limit/btn_right")] private Button btnRight;
    [Child("limit/btn_ok")] private Button btnOk;
    [Child("limit/btn_close")] private Button btnClose;

    public override string url => GuildManageView.Template;
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;

    private static int Present => Mode.Own?.other.lvlLimit ?? GuildConst.MIN_AUTO_CHANGE_LEVEL;

    /// <summary>What is no number stands for the limit as it is.</summary>
    private int Typed => int.TryParse(input.Text, out var level) ? Bounded(level) : Present;

    protected override void Init()
    {
        limit.SetActive(true);
        btnClose.onClick = _ => CloseView();
        // A step from unreadable text starts at the present limit. At 150 the right arrow stays at
        // 150.
        btnLeft.onClick = _ => input.Text = $"{Bounded(Typed - 1)}";
        btnRight.onClick = _ => input.Text = $"{Bounded(Typed + 1)}";
        btnOk.onClick = _ => Confirm();
    }

    protected override void HandleAfterOpenView()
    {
        input.Text = $"{Present}";
        btnOk.isEnabled = Mode.CheckPermission();
    }

    private static int Bounded(int level) => Math.Clamp(level, GuildConst.MIN_AUTO_CHANGE_LEVEL, HighestLevel);

    private void Confirm()
    {
        // The upper bound of 150 fits in a byte, so a large entry such as 300 becomes 150 and does
        // not wrap round.
        var level = (byte)Typed;
        input.Text = $"{level}";
        if (Mode.Own?.other is not { } settings) return;
        // Both settings travel in one call, so the admission of trainees is passed along
        // unchanged.
        Mode.ModifySetting(settings.lvlLimit = level, settings.autoAcceptStudent);
        MessageManager.Show(Word("GuildMemberManageView_100"));
    }
}
