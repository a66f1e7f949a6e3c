using static com.game.consts.MapTypeConst;

namespace com.game.module.Arena;

// Who has lost a fight that this client judges.
public sealed partial class ArenaControl
{
    private static bool IsInRing => MeVo.instance.mapId == ARENA_MAP;

    public void OneHeroDeath(PlayerDisplay fallen) => Report(ResultOfFall(fallen.GetVo()));

    public bool CheckOwnerDeath(PetDisplay pet) => OfflineFight.MasterOf(pet) is { CurHp: 0 };

    public void OnePetDeath(PetDisplay pet)
    {
        var master = OfflineFight.MasterOf(pet);
        if (CheckOwnerDeath(pet) && !MapParser.Instance.IsGuildRift) Report(ResultOfFall(master));
        if (master is not { IsMe: true } && MapParser.Instance.IsShenMoDian) ShenMoDianMode.Instance.SendHpToServer();
    }

    /// <summary>The player gives up, or the time is over.</summary>
    public void ChallengeFail() => Report(ChallengeResult.Fail);

    public void ReciveChallengeResult(byte result) =>
        OfflineFight.ShowResult(result == (byte)ChallengeResult.Success, static () => DamageInfoView.Instance.OpenView(EndCallBack, true));

    /// <summary>The result of a skipped fight takes the player out of nowhere.</summary>
    private static void EndCallBack()
    {
        if (!IsInRing || !Mode.IsBattleEnd) return;
        OfflineFight.Leave();
        ArenaFightView.Existing?.CloseView();
    }

    private static ChallengeResult ResultOfFall(BaseRoleVo? fallen) => fallen is { IsMe: true } ? ChallengeResult.Fail : ChallengeResult.Success;

    private static void Report(ChallengeResult result)
    {
        if (IsInRing) Mode.SendChallengeResult((byte)result);
        else if (MapParser.Instance.IsShenMoDian) ShenMoDianMode.Instance.SendChallengeResult((byte)result);
        else if (MapParser.Instance.IsGuildRift) GuildRiftControl.Instance.SendChallengeResult((byte)result);
    }

    [At(Defeat.Ladders)]
    private bool LoseOnTime()
    {
        if (MeVo.instance.mapId is not (ARENA_MAP or MAP_ID_SHEN_MO_DIAN)) return false;
        ChallengeFail();
        return true;
    }
}
