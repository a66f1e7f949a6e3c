namespace com.game.module.SevenDays;

/// <summary>A task of the first week. Its button claims the reward, or leads to where the task is done.</summary>
public sealed class GiftSevenDayItem : ClaimRow
{
    /// <summary>The category whose tasks raise a companion or a piece of gear, another one on each day.</summary>
    private const uint Raising = 2;
    private const int Goods = 2, LastDaysLevel = 8;

    /// <param name="isShow">Its day is still to come.</param>
    public void SetData(SysSevenDayVo data, PAchieve achieve, bool isShow)
    {
        Text("name", data.dec);
        for (var i = 0; i < Goods; i++)
        {
            var path = $"item{i + 1}";
            Show(path, i < data.reward.Length);
            if (i >= data.reward.Length) continue;
            Get<ItemContainer>($"{path}/slot").Show(data.reward[i][0], data.reward[i][1]);
            Get<Label>($"{path}/name").ShowName(data.reward[i][0]);
        }

        // Whoever has the thing has its first stage, which the server does not count.
        var count = achieve.n == 0 && data.subtype == Raising && IsAwake(data.type) ? 1 : achieve.n;
        Text("progress", $"{Math.Min(count, data.condition)}/{data.condition}");
        Get<Label>("progress").Color = achieve.n >= data.condition ? ColorConst.GREEN_COLOR : ColorConst.RED_COLOR;
        Show(StateOf(achieve.doList.Contains(data.id) && !isShow, achieve.doneList.Contains(data.id)), Claim, Lead);

        void Claim() => GiftSevenDayView.Instance.Claim((ushort)data.id);

        void Lead()
        {
            GiftSevenDayView.Instance.CloseView();
            UIGuideConst.openByUIGuideID((int)data.tran);
        }
    }

    private static bool IsAwake(uint day) => day switch
    {
        1 => MountAdvanceMode.Instance.WingAdvancedIdList.Count > 0,
        2 => DancerMode.Instance.m_CurDancerAdvanceInfo is { lvl: not 0 },
        3 => ShenBingMode.Instance.ShenBinginfo is { lvl: not 0 },
        4 => WingNewMode.Instance.WingAdvancedIdList.Count > 0,
        5 => ElfMode.Instance.GetElfStroeList(0).Count > 0,
        6 => TrumpMode.Instance.m_CurTrumpAdvanceInfo is { lvl: not 0 },
        7 => MeVo.instance.Level >= LastDaysLevel,
        _ => false,
    };
}

/// <summary>The reward for one day's tasks, or for all of them. A click takes it or shows what it holds.</summary>
public sealed class DailyRewardItem : ListRow
{
    private const string Glow = "30054";

    public void SetData(SysSevenDayRewardVo data, PSevenDayDailyReward achieve)
    {
        var (mode, slot) = (GiftSevenDayMode.Instance, Get<ItemContainer>("item"));
        var isLit = data.type == GiftSevenDayMode.AllDays || mode.HasBegun(achieve.day);
        Text("reach", $"({achieve.n}/{achieve.max})");
        Get<Label>("reach").Color = achieve.n == achieve.max ? ColorConst.GREEN_COLOR : ColorConst.RED2_COLOR;
        Show(RedDots.Node, mode.CanClaim(achieve));
        Show("taken", achieve.state == ActivityConstant.Claimed);

        slot.setTipsActive(false);
        if (Prizes.Goods(data.reward) is [var first, ..]) slot.Show(first.id, first.count);
        if (Prizes.OfJob(data.icon) is not 0 and var icon) slot.initContainer().spriteIcon.SetItemIcon(icon);
        slot.IsGray = !isLit;
        slot.Object.GetOrAdd<ButtonEffect>().Set(isLit && achieve.state != ActivityConstant.Claimed, new(Glow, Name: "r_effect"));
        slot.onClick = _ =>
        {
            if (mode.CanClaim(achieve)) GiftSevenDayControl.Instance.GetDailyReward(achieve.day);
            else GiftSevenDayTipsView.Instance.OpenView(data, slot.Object, Get<Label>("name").Text);
        };
    }
}
