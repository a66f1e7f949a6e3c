/*
 * Decides when each of five bubbles is wanted and where it leads. IsWanted asks a mode for its tip
 * flag, and Open goes to the matching page: strengthening, gems and refining through
 * AlchemyView.OpenAt, composing and forging through IdentifyMainView. The classes hold no state of
 * their own, so a bubble follows what its mode answers when asked.
 */
using Craft = com.game.module.Workshop.AlchemyView.NAVIGATION_TYPE;

namespace com.game.module.Workshop;

// The bubbles on the main screen that lead to what can be improved.
internal sealed class StrengthenNotice() : NoticeButton(Notice.StrengthenTips)
{
    protected override bool IsWanted => AlchemyMode.Instance.StrenShowTip;
    protected override void Open() => AlchemyView.Instance.OpenAt(Craft.NAV_ALCHEMY);
}

internal sealed class GemNotice() : NoticeButton(Notice.GemTips)
{
    protected override bool IsWanted => RuneMode.Instance.ShowTips;
    protected override void Open() => AlchemyView.Instance.OpenAt(Craft.NAV_Gem);
}

internal sealed class RefineNotice() : NoticeButton(Notice.RefineTips)
{
    /// <summary>
    /// Asks another check than the refine tab's dot, which uses CheckRefineShowTip(true), so bubble
    /// and dot need not agree.
    /// </summary>
    protected override bool IsWanted => AlchemyMode.Instance.checkRefineQiPqoTips();
    protected override void Open() => AlchemyView.Instance.OpenAt(Craft.NAV_REFINE);
}

internal sealed class ComposeNotice() : NoticeButton(Notice.EquipCompoundTips)
{
    protected override bool IsWanted => IdentifyMode.Instance.ShowComposeTips;
    protected override void Open() => IdentifyMainView.Instance.OpenIdentifyView(IdentifyViewType.compose, 0);
}

internal sealed class ForgingNotice() : NoticeButton(Notice.ForGingTips)
{
    protected override bool IsWanted => IdentifyMode.Instance.ForGingShowTip;
    protected override void Open() => IdentifyMainView.Instance.OpenOtherView(IdentifyMainView.NAVIGATION_TYPE.NAV_FORGING, 0);
}
