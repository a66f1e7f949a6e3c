namespace com.game.module.SilkRoad;

/// <summary>Caravans of eight boxes, each of which wants its own goods: the player's, and those of others who have asked for help.</summary>
public sealed partial class SilkRoadMode : BaseMode<SilkRoadMode>
{
    public const int HELP_TIMES_TOTAL = 2, HelpForTheLast = 3;
    public enum Status : byte { Can = 1, Ing, Cd }

    public enum IsHelp : byte { No, Yes }

    /// <summary>With the owner's id.</summary>
    public const int UPDATE_INFO = 0;

    /// <summary>The own caravan is not being loaded.</summary>
    public const int UPDATE_IDLE = 10;

    /// <summary>The flag of a request whose answer is to open the panel.</summary>
    public const byte Opening = 1;

    private readonly Dictionary<ulong, PSilkRoads> dicInfo = [];

    public byte helpTimeLeft { get; private set; }
    public bool IsCD => GetInfo(MeVo.instance.Id)?.status == (byte)Status.Cd;
    public bool IsIng => GetInfo(MeVo.instance.Id)?.status == (byte)Status.Ing;

    public static bool IsFull(PSilkRoadsBox box) => box.nowNum >= box.num;

    public static bool WasAskedFor(PSilkRoadsBox box) => box.isHelp == (byte)IsHelp.Yes;

    public PSilkRoads? GetInfo(ulong roleId) => dicInfo.GetValueOrDefault(roleId);

    public byte GetLoadNum(PSilkRoads vo) => (byte)vo.boxes.Count(IsFull);

    public bool CanHelpAndTips(bool needTips)
    {
        if (helpTimeLeft == 0 && needTips) MessageManager.Show(Word("SilkRoadMode_100"));
        return helpTimeLeft > 0;
    }

    public void UpdateHelpTimeLeft(byte count) => helpTimeLeft = count;

    public void UpdateInfo(PSilkRoads vo, byte isOpenView)
    {
        dicInfo[vo.roleId] = vo;
        if (vo.status == (byte)Status.Ing)
        {
            if (isOpenView == Opening && !SilkRoadView.Instance.IsOpened) SilkRoadView.Instance.Open(vo.roleId);
        }
        else if (vo.roleId == MeVo.instance.Id)
        {
            if (isOpenView == Opening && !SilkRoadBeginView.Instance.IsOpened) SilkRoadBeginView.Instance.Open(vo.roleId);
            DataUpdate(UPDATE_IDLE);
            TaskModel.Instance.FollowCaravan();
        }
        DataUpdateWithParam(UPDATE_INFO, vo.roleId);
    }
}
