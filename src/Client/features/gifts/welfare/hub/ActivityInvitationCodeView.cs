/*
 * Shows the invitation page from what ActivityMode holds, and sends the entered code and the
 * claims back through it. Init wires the buttons and sets which of them this edition has; Fill
 * then redraws the two halves, ShowCode and ShowTargets. Either half returns early while its data
 * is missing, leaving what is on the page.
 */
using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.Welfare;

/// <summary>A page of the hub: the player's own code, the code of whoever invited them, and two goals for those whom they bring.</summary>
[InTemplate(ActivityView.Template, "right_yq")]
public sealed partial class ActivityInvitationCodeView : SimpleView
{
    private const int Targets = 2, OwnGoods = 3, TargetGoods = 2;

    [Child] private SceneObject unfinished, complete, labfx;
    [Child("labs/l4")] private SceneObject shareTip;
    [Child] private Label code, name;
    [Child] private TextInput input;
    [Child] private Button btnOk, facebook, line, btnCopy;
    [Child] private RewardStrip items;
    /// <summary>
    /// Bound from 1, so the goal of type 1 is goals[0] and its finished mark is reached[0].
    /// </summary>
    [Child("tg{0}", Targets, From = 1)] private ClaimRow[] goals;
    [Child("complete{0}", Targets, From = 1)] private SceneObject[] reached;

    private static ActivityMode Mode => ActivityMode.Instance;

    protected override void Init()
    {
        btnOk.onClick = _ => Mode.SetInviteCode(input.Text);
        facebook.onClick = ActivityView.fbshareOnClick;
        line.onClick = ActivityView.lineShareOnClick;
        btnCopy.onClick = Copy;
        btnCopy.Object.SetActive(!GameConst.IsVantorTw);
        // The opposite condition to the copy button above: an edition has either copying or
        // sharing.
        foreach (var sharing in (SceneObject[])[facebook.Object, line.Object, labfx, shareTip]) sharing.SetActive(GameConst.IsVantorTw);
    }

    protected override void Fill()
    {
        ShowCode();
        ShowTargets();
    }

    private static void Copy(SceneObject go)
    {
        if (Mode.ICode is not { } info) return;
        MessageManager.Show(Word("ActivityInvitationCodeView_100"));
        AppNet.main.CopyToClickboard(info.myCode);
    }

    private void ShowCode()
    {
        if (Mode.ICode is not { } info) return;
        // A friendId of 0 means that no inviter is recorded yet, so the page asks for a code; any
        // other value swaps the input for the inviter's name.
        foreach (var asking in (SceneObject[])[unfinished, input.Object, btnOk.Object]) asking.SetActive(info.friendId == 0);
        foreach (var answered in (SceneObject[])[complete, name.Object]) answered.SetActive(info.friendId != 0);
        code.Text = info.myCode;
        name.Text = Verbatim(info.friendName);
        items.Show(info.reward.Take(OwnGoods));
    }

    private void ShowTargets()
    {
        // With fewer than two targets the rows stay untouched.
        if (Mode.CodeTargets.Count < Targets) return;
        foreach (var target in Mode.CodeTargets.Take(Targets))
        {
            // The range check keeps type - 1 inside both arrays. A target without a table row, or
            // of another type, is skipped.
            if (BaseDataMgr.instance.GetDataById<SysInviteCodeReward>(target.targetId) is not { type: >= 1 and <= Targets } row) continue;
            var (goal, isDue) = (goals[row.type - 1], target.state == Claimable);
            // A claimed goal gives way to its finished mark at the same index.
            goal.Object.SetActive(target.state != Claimed);
            reached[row.type - 1].SetActive(target.state == Claimed);
            goal.Text("count", $"({target.n}/{target.sum})");
            goal.Get<Label>("count").Color = isDue ? ColorConst.GREEN_COLOR : ColorConst.RED_COLOR;
            // Takes up to two numbers from the condition; a shorter list yields the default value
            // instead of an exception.
            goal.Text("count/l2", Word(row.type == 1 ? "ActivityInvitationCodeView_200" : "ActivityInvitationCodeView_300",
                row.condition.ElementAtOrDefault(0), row.condition.ElementAtOrDefault(1)));
            goal.Get<RewardStrip>("items").Show(row.reward.Take(TargetGoods));
            // The claimed flag can be false because a claimed goal has just been hidden.
            goal.Show(ClaimRow.StateOf(isDue, false), () => Mode.GetInviteCodeReward(target.targetId));
        }
    }
}
