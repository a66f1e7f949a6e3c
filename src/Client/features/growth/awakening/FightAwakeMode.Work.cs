namespace com.game.module.FightAwake;

// A spirit that has been called fights until its anger is spent, and then rests.
public sealed partial class FightAwakeMode
{
    /// <summary>Off, the next fight spirit that is asked for does not come.</summary>
    public bool canCreatFight { get; set; } = true;

    /// <summary>The spirit has been called and is not there yet.</summary>
    public bool isZhaoHuan { get; set; }

    /// <summary>When its rest is over, as a time stamp of the server.</summary>
    public int FightSpiritCd { get; set; }

    /// <summary>This and <see cref="FightCD"/> are kept up by the button that calls it.</summary>
    public float SpiritAnger { get; set; }
    public bool FightCD { get; set; }

    /// <summary>The spirit of anybody in sight has come or gone.</summary>
    public void UpdateWork(FightSpiritWorkMsg_108_3 msg)
    {
        canCreatFight = true;
        var isMine = msg.roleId == MeVo.instance.Id;
        if ((isMine ? MeVo.instance : PlayerMgr.Instance.getPlayer(msg.roleId)) is { } master)
        {
            master.NeedCreateFightSpirit = msg.work.FirstOrDefault();
            master.isHaveFightSpirit = msg.work.Count > 0;
            if (!master.isHaveFightSpirit) PlayerMgr.Instance.removeFollowsByMaster(msg.roleId, isFightSpirit: true);
            else if (AppMap.Instance.GetPlayer(msg.roleId) is { } display)
            {
                isZhaoHuan |= isMine;
                display.CreateFightSpirit();
            }
        }
        DataUpdateWithParam(UPDATE_WORK, msg.roleId);
    }

    public void UpdateSpiritAnger(uint spiritAnger)
    {
        SpiritAnger = spiritAnger;
        DataUpdateWithParam(UPDATE_SPIRIT_ANGER, SpiritAnger);
    }

    public void UpdateFightSpiritCd(ushort cd) => FightSpiritCd = ServerTime.Instance.Timestamp + cd;
}
