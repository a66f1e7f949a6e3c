namespace com.game.module.OffHook;

// The experience of a minute away. Shares are in ten-thousandths.
public sealed partial class OffHookMode
{
    public const uint ExperienceRight = 13;
    private const float Whole = 10000;

    public uint GetVipAdd() => Number(BaseDataMgr.instance.GetGrowFreeTime(MeVo.instance.vip, ExperienceRight)?.value);

    public uint GetItemAdd(uint itemId) => Number(BaseDataMgr.instance.getGoodsVo(itemId)?.other);

    public uint GetHookRate() => GetHookRate(0)?.Rate ?? 0;

    /// <summary>The stretch that begins so many seconds from now, and lasts until a bonus or the stored time runs out.</summary>
    public (uint Start, uint End, uint Rate)? GetHookRate(uint time)
    {
        if (info == null) return null;
        var running = Bonuses.FindAll(bonus => bonus.val > time);
        var added = running.Where(static bonus => bonus.key != VipKey).Sum(bonus => GetItemAdd(bonus.key));
        var plain = (uint)(GetVipAdd() / Whole * info.expBase);
        return (time, running.Select(static bonus => bonus.val).Append(Stored).Min(), (uint)((added / Whole + 1) * plain));
    }

    /// <summary>A line for each stretch; only the rate while no time is stored.</summary>
    public string GetHookRateDesc()
    {
        if (info == null) return "";
        if (Stored == 0) return ColorConst.Color1Text($"{GetHookRate()}/min");
        var text = "";
        for (var time = 0u; time < Stored;)
        {
            (var start, time, var rate) = GetHookRate(time)!.Value;
            text += ColorConst.Color4Text($"{start / 60}-{time / 60}{Word("OffHookMode_200")}") + ColorConst.Color1Text($"{rate}/min\n");
        }
        return text;
    }
}
