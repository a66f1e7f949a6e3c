/*
 * Draws one reward track of the gem game, for score or for gem level. The constructor reads the
 * rewards in ascending order of threshold and sizes the grid; Show then sets the bar and fills
 * each row from the server's states, which follow the same order.
 */
using static com.game.module.GemGame.GemRefineMode;

namespace com.game.module.GemGame;

/// <summary>A bar beside the board with the rewards along it, the highest at the top.</summary>
internal sealed class GemRewardTrack
{
    private const float Length = 320;

    /// <summary>How full the bar is at each reward.</summary>
    private static readonly float[] stepRates = [0.093f, 0.3f, 0.502f, 0.712f, 0.917f, 1];

    private static readonly ButtonEffect.Look Waiting = new("30054", Name: "r_effect");

    private readonly REWARDTYPE type;
    private readonly List<SysGemRewardVo> rewards;
    private readonly ProgressBar bar;
    private readonly RowList entries;

    public GemRewardTrack(SceneObject root, REWARDTYPE type)
    {
        this.type = type;
        rewards = GemRewardByType(type);
        bar = root.Get<ProgressBar>("slider")!;
        entries = root.Get<RowList>("Grid")!;
        // The rows share the height evenly: five rewards get 64 each. The minimum of 1 avoids a
        // division by zero when the table has no rewards.
        entries.Get<Lanternvale.Engine.UI.Grid>()!.CellHeight = Length / Math.Max(rewards.Count, 1);
        Show(0, []);
    }

    public void Show(uint reached, List<byte> states)
    {
        // Numbered before reversing, so each reward keeps its own state: of three, the top row is
        // reward 2 and takes states[2]. A missing state counts as 0, NotReached.
        entries.Show(rewards.Index().Reverse(), (row, reward) => Fill(row, reward.Item, states.ElementAtOrDefault(reward.Index)));
        bar.Value = rewards.Count == 0 ? 0 : PVPLuanDouMode.GetSBBarRate([.. rewards.Select(static row => (int)row.value)], (int)reached, 0, stepRates);
    }

    private void Fill(ListRow row, SysGemRewardVo reward, byte state)
    {
        row.Text("label", type == REWARDTYPE.SCORE ? $"{reward.value}"
            : reward == rewards[^1] ? Word("GemRefineGameView_1900") : Word("GemRefineGameView_1800", reward.value));
        row.Show("taken", state > Claimable);
        var slot = row.Get<ItemContainer>("gem");
        slot.isShowTipsForLongPress = true;
        slot.isCanShowTips = state != Claimable;
        slot.Show(reward.look[0][0], reward.look[0][1]);
        slot.IsGray = state == NotReached;
        // The server is sent the threshold, not the row number.
        slot.onClick = state == Claimable ? _ => GemRefineMode.Instance.SendGetReward((byte)type, (ushort)reward.value) : null;
        slot.Object.GetOrAdd<ButtonEffect>().Set(state == Claimable, Waiting);
    }
}
