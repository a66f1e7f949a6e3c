namespace com.game.module.Arena;

/// <summary>How every fight against the copy of a player ends.</summary>
public static class OfflineFight
{
    public static void Freeze()
    {
        ArenaFightView.Existing?.DropQuestion();
        foreach (var player in AppMap.Instance.playerList) player.Controller?.AiController?.SetAi(false);
        foreach (var pet in AppMap.Instance.petList) pet.Controller?.AiController?.SetAi(false);
    }

    public static void ShowResult(bool isWon, Action shown) => EffectMgr.Instance.CreateUIEffect(isWon ? EffectId.UI_Success : EffectId.UI_Failed, default, shown);

    /// <summary>The fallen cannot walk out: they wake up in town.</summary>
    public static void Leave()
    {
        if (MeVo.instance.CurHp == 0) CopyFailView.Instance.ReviveReturnCity();
        else CopyMode.Instance.ApplyQuitCopy();
    }

    public static PlayerVo? MasterOf(PetDisplay pet) => (pet.GetVo() as TrumpVo)?.MasterVo;
}
