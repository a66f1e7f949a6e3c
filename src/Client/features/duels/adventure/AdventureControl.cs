namespace com.game.module.Adventure;

/// <summary>What the server says of the adventure, and who has won its fights.</summary>
public sealed partial class AdventureControl : BaseControl<AdventureControl>
{
    private static AdventureMode Mode => AdventureMode.Instance;

    private static ushort TimeLeft => (ushort)Math.Min(Deadline.At(MapMode.EndTimestamp).SecondsLeft, ushort.MaxValue);

    public void CloseAdventureView()
    {
        AdventureMainView.Existing?.CloseView();
        AdventureInfoView.Existing?.CloseView();
        AdventureShowChestView.Existing?.CloseView();
        AdventureView.Existing?.CloseView();
    }

    public void OneHeroDeath(PlayerDisplay fallen) => Judge(fallen.GetVo());

    public bool CheckOwnerDeath(PetDisplay pet) => OfflineFight.MasterOf(pet) is { CurHp: 0 };

    public void OnePetDeath(PetDisplay pet)
    {
        if (CheckOwnerDeath(pet)) Judge(OfflineFight.MasterOf(pet));
    }

    public void ChallengeFail(ushort time) => Mode.SendAdventureResult(AdventureMode.Lost, time, 0, GetPetHpRate());

    public List<PAdventurePet> GetPetHpRate()
    {
        List<PAdventurePet> rates = [];
        foreach (var pet in LingBaoGroupMode.Instance.PetGroup.SelectMany(static group => group).OfType<TrumpVo>())
        {
            if (pet.CurHp > pet.Hp) pet.CurHp = pet.Hp;
            rates.Add(new() { id = (uint)pet.Id, hpRate = pet.Hp > 0 ? (uint)((float)pet.CurHp * AdventureMode.FullRate / pet.Hp) : 0 });
        }
        return rates;
    }

    public void ReciveChallengeResult(byte result) => OfflineFight.ShowResult(result == AdventureMode.Won, ChallengeEnd);

    public void ChallengeSuccessResultAnimCallBack() => ChallengeEnd();
    public void ChallengeFailResultAnimCallBack() => ChallengeEnd();

    public void ChallengeEnd()
    {
        OfflineFight.Leave();
        AdventureFightView.Existing?.CloseView();
    }

    private void Judge(BaseRoleVo? fallen)
    {
        var me = MeVo.instance;
        if (fallen is { IsMe: true }) ChallengeFail(TimeLeft);
        else Mode.SendAdventureResult(AdventureMode.Won, TimeLeft, (uint)((float)me.CurHp / me.Hp * AdventureMode.FullRate), GetPetHpRate());
    }

    private void Fun_40_1(INetData data)
    {
        var info = data.Read<AdventureInfoMsg_40_1>();
        if (info.code != 0) CloseAdventureView();
        if (!Refused(info.code)) Mode.SetMyAdventureInfo(info);
    }

    private void Fun_40_2(INetData data)
    {
        var reply = data.Read<AdventureDoMsg_40_2>();
        if (!Refused(reply.code)) Mode.UpdateVserAttr(reply.vsInfo);
    }

    private void Fun_40_3(INetData data)
    {
        var reply = data.Read<AdventureResultMsg_40_3>();
        if (Refused(reply.code))
        {
            Mode.IsReported = false;
            return;
        }
        if (reply.result == AdventureMode.Won) Mode.UpdateMyAdventureInfo(reply.updateAdventures);
        ReciveChallengeResult(reply.result);
    }

    private void Fun_40_4(INetData data)
    {
        var reply = data.Read<AdventureResetMsg_40_4>();
        if (!Refused(reply.code)) Mode.Price = reply.price;
    }

    private void Fun_40_5(INetData data)
    {
        var reply = data.Read<AdventureGetRewardMsg_40_5>();
        if (Refused(reply.code)) return;
        Mode.GetReward(reply);
        if (AdventureMainView.Existing is { IsOpened: true }) AdventureShowChestView.Instance.Show(reply.goldReward, reply.expeditionReward, reply.betReward);
    }

    private void Fun_40_6(INetData data) => IfGranted(data.Read<AdventureMopUpMsg_40_6>(), _ => AdventureInfoView.Existing?.CloseView());
    private void Fun_40_7(INetData data) => Refused(data.Read<AdventureRecoverHpMsg_40_7>().code);
}
