namespace com.game.module.Souls;

/// <summary>A success changes nothing by itself: the lists follow in messages of their own.</summary>
public sealed partial class SoulControl : BaseControl<SoulControl>
{
    private const byte Bag = (byte)SoulRepos.bag;

    /// <summary>Where the soul that was moved last came from.</summary>
    private byte fromRepos;

    public SoulControl() => Mode.InitConfig();

    private static SoulMode Mode => SoulMode.Instance;

    public void request1(byte repos) => Send(Module_81.write_81_1(repos));

    /// <summary>Moves a soul to an empty slot.</summary>
    public void request3(byte fromRepos, uint id, byte toRepos, ushort pos) => Send(Module_81.write_81_3(this.fromRepos = fromRepos, id, toRepos, pos));

    /// <summary>The first soul eats the second.</summary>
    public void request4(byte reposA, uint ida, byte reposB, uint idb) => Send(Module_81.write_81_4(reposA, ida, reposB, idb));

    /// <summary>A soul of the bag eats all of a kind.</summary>
    public void request5(uint id, byte autoEatType) => Send(Module_81.write_81_5(Bag, id, autoEatType));

    /// <summary>Hunts once.</summary>
    public void request6() => Send(Module_81.write_81_6());

    /// <summary>Exchanges chips for a soul.</summary>
    public void request7(uint soulId) => Send(Module_81.write_81_7(soulId));

    /// <summary>Hunts many times.</summary>
    public void request11(byte autoEatType) => Send(Module_81.write_81_11(autoEatType));

    /// <summary>Catches one for diamonds.</summary>
    public void request12() => Send(Module_81.write_81_12());

    /// <summary>Combines two that are alike.</summary>
    public void request14(byte reposA, uint ida, byte reposB, uint idb) => Send(Module_81.write_81_14(reposA, ida, reposB, idb));

    /// <summary>A soul eats those of the list.</summary>
    public void request15(byte repos, uint id, List<uint> list)
    {
        Log.Info($"a soul in repository {repos} eats {list.Count} others");
        Send(Module_81.write_81_15(repos, id, list));
    }

    public void requestSoulUp(byte repos, uint id) => SendOnce(Module_81.write_81_16(repos, id));

    [At(FirstEntry.Souls)]
    private void RequestAll() => request1((byte)SoulRepos.all);

    private void Fun_81_1(INetData data)
    {
        var message = data.Read<SoulInfoMsg_81_1>();
        Mode.UpdateSoulList(message);
        Mode.UpdateMainSoulInfo(message);
    }

    private void Fun_81_2(INetData data) => Mode.RemoveSoul(data.Read<SoulDeleteMsg_81_2>());
    private void Fun_81_3(INetData data) => RedrawIfRefused(data.Read<SoulMoveMsg_81_3>().code, fromRepos);
    private void Fun_81_4(INetData data) => RedrawIfRefused(data.Read<SoulEateMsg_81_4>().code, Bag);
    private void Fun_81_5(INetData data) => Refused(data.Read<SoulOneKeyEateMsg_81_5>().code);
    private void Fun_81_6(INetData data) => Refused(Awaited<SoulHuntMsg_81_6>(data).code);
    private void Fun_81_7(INetData data) => IfGranted(data.Read<SoulExchangeMsg_81_7>(), _ => MessageManager.Show(Word("SoulControl_100")));
    private void Fun_81_8(INetData data) => Mode.UpdateSoulCrystal(data.Read<SoulCrystalInfoMsg_81_8>().num);
    private void Fun_81_9(INetData data) => Mode.UpdateSoulChip(data.Read<SoulChipInfoMsg_81_9>().num);
    private void Fun_81_10(INetData data) => Mode.UpdateSoulMonsterId(data.Read<SoulMonsterMsg_81_10>().id);

    private void Fun_81_11(INetData data)
    {
        var reply = Awaited<SoulOneKeyHuntMsg_81_11>(data);
        if (Refused(reply.code) || reply.eatExp == 0 || BaseDataMgr.instance.Find<SysSoul>(reply.soulId) is not { } eater) return;
        MessageManager.Show(Word("SoulControl_200", eater.name, reply.eatExp));
    }

    private void Fun_81_12(INetData data) => Refused(Awaited<SoulCatchMsg_81_12>(data).code);
    private void Fun_81_13(INetData data) => Mode.UpdateCatchTimes(data.Read<SoulCatchTimesMsg_81_13>());
    private void Fun_81_14(INetData data) => RedrawIfRefused(data.Read<SoulCombineMsg_81_14>().code, Bag);

    private void Fun_81_15(INetData data)
    {
        SoulEatView.Instance.OnEatCallBack();
        Refused(data.Read<SoulBatchEatMsg_81_15>().code);
    }

    private void Fun_81_16(INetData data) => IfGranted(data.Read<SoulUpgradeMsg_81_16>(), _ => Mode.UpdateSoulUpMsg());

    private static void RedrawIfRefused(ushort code, byte repos)
    {
        if (code != 0) Mode.DataUpdateWithParam(SoulMode.UPDATE_1, repos);
        Refused(code);
    }
}
