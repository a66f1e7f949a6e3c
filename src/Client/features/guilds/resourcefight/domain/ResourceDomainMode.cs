namespace com.game.module.ResourceFight;

public enum ResourceState : byte { Free, Working, Finish }

/// <param name="index">The site's id in the messages.</param>
public sealed record DomainInfo(uint index, uint openLv, string name);

/// <summary>The player's sites, which hired hands work for goods and which grow by it.</summary>
public sealed partial class ResourceDomainMode : BaseMode<ResourceDomainMode>
{
    public const int UPDATE_INFO = 0, UPDATE_WORKER = 3, UPDATE_GET_LV_REWARD = 8, UPDATE_TIME = 10;

    private Timer? countdown;

    public ResourceDomainMode() => InitConfig();

    /// <summary>By their ids.</summary>
    public List<PResource> list { get; private set; } = [];

    public List<DomainInfo> DomainInfoList { get; private set; } = [];
    public List<ushort> getedLvRewardList { get; private set; } = [];

    /// <summary>Hands at work, and hands in all.</summary>
    public byte workerNum { get; private set; }
    public byte totalWorkerNum { get; private set; }

    public uint TotalLv => (uint)list.Sum(static site => site.lvl);
    public int SysDomainCount => DomainInfoList.Count;

    public bool LvRewardTips => BaseDataMgr.instance.GetDataListByType<SysResourceDomainReward>().Exists(row => StateOf(row) == ClaimState.Claimable);
    public bool RewardTips => workerNum < totalWorkerNum || list.Exists(static site => site.state == (byte)ResourceState.Finish);
    public override bool ShowTips => LvRewardTips || RewardTips;

    /// <summary>Works out a rule of a table, "[item,] amount, more for each level, bonus", as "[item,] amount, bonus in percent".</summary>
    public static uint[] ParseAward(uint[] arg, uint lv, uint star)
    {
        var first = arg.Length > 3 ? 1 : 0;
        var starBonus = BaseDataMgr.instance.GetDataById<SysResourceDomainRefreshVo>((byte)star)?.add ?? 0;
        return [.. arg[..first], arg[first] + lv * arg[first + 1], arg[first + 2] + starBonus];
    }

    public static Color GetColorByStar(uint star) => star switch
    {
        2 => ColorConst.GREEN_COLOR,
        3 => ColorConst.BLUE_COLOR,
        4 => ColorConst.PURPLE_COLOR,
        _ => ColorConst.Color1_color,
    };

    /// <summary>The table has a row for each kind of work; the first of a site names it.</summary>
    public void InitConfig() => DomainInfoList =
        [.. BaseDataMgr.instance.GetDataListByType<SysResourceDomainVo>().DistinctBy(static row => row.id)
            .Select(static row => new DomainInfo(row.id, row.start_lvl, row.name))];

    /// <summary>For scripts to fill: levels or claimed rewards have changed.</summary>
    public void checkLvRewardTips() { }

    public void OnReConnect() { }

    public DomainInfo? GetDomainInfo(uint id) => DomainInfoList.Find(site => site.index == id);

    public PResource? GetPResource(uint id) => list.Find(site => site.resId == id);

    public ClaimState StateOf(SysResourceDomainReward reward) => ClaimRow.StateOf(TotalLv >= reward.unikey, getedLvRewardList.Contains((ushort)reward.unikey));

    public void UpdateInfo(List<PResource> list, bool isUpdate)
    {
        var kept = isUpdate ? this.list.Where(old => !list.Exists(site => site.resId == old.resId)) : [];
        this.list = [.. kept.Concat(list).OrderBy(static site => site.resId)];
        checkLvRewardTips();
        DataUpdate(UPDATE_INFO);
        var longest = this.list.Select(static site => (int)site.restTime).DefaultIfEmpty().Max();
        if (longest > 0) Timers.Replace(ref countdown, 1, 1, longest, TimeFunc);
    }

    public void UpdateWorkerInfo(ResourceDomainWorkerInfoMsg_90_2 msg)
    {
        workerNum = msg.workN;
        totalWorkerNum = msg.totalN;
        DataUpdate(UPDATE_WORKER);
    }

    public void UpdateGetedLvReward(List<ushort> list)
    {
        getedLvRewardList = list;
        checkLvRewardTips();
        DataUpdate(UPDATE_GET_LV_REWARD);
    }

    public void UpdateGetedReward2(ushort lvl)
    {
        getedLvRewardList.Add(lvl);
        checkLvRewardTips();
        DataUpdateWithParam(UPDATE_GET_LV_REWARD, lvl);
    }

    /// <summary>Only the server says that a work is finished.</summary>
    public void TimeFunc()
    {
        foreach (var site in list)
            if (site.restTime > 0) site.restTime--;
        DataUpdate(UPDATE_TIME);
    }
}
