namespace com.game.module.Trump;

public sealed partial class TrumpMode : BaseMode<TrumpMode>
{
    private const int UsualPause = 30;

    /// <summary>When the next treasure may say something; 0 before the first one is waited for.</summary>
    public double nextSpeak { get; set; }

    /// <summary>Seconds until the next line.</summary>
    [Unbuilt]
    public int GetPetSayInternal() => UsualPause;

    /// <summary>What a treasure says; "" for nothing.</summary>
    [Unbuilt]
    public string GetPetSay() => "";

    /// <summary>There are no legends among the treasures.</summary>
    [Unbuilt]
    public bool IsLegendPet(TrumpVo item) => false;

    [Unbuilt] public List<TrumpVo> AllTrumps { get; } = [];

    [Unbuilt] public bool NeedReCheckTips { get; set; }

    [Unbuilt] public bool IsPetItem(uint goodsId) => false;
    [Unbuilt] public TrumpAdvanceInfoMsg_38_49? m_CurTrumpAdvanceInfo { get; set; }
    [Unbuilt] public void SetPTrumpInfo(PTrump? trump, int lvl, int star) { }
}

public sealed partial class TrumpControl : BaseControl<TrumpControl>
{
    /// <summary>Tells the server how a treasure of the player fares.</summary>
    public void SendHpChange(uint petId, ulong hp) => AppNet.gameNet.send(Module_38.write_38_18(petId, hp));

    /// <summary>Closes the list of treasures and their panel.</summary>
    [Unbuilt]
    public void ClosePanels() { }
    [Unbuilt] public void SendWearPetEquip(uint id, uint itemId) { }
    [Unbuilt] public void SendRemovePetEquip(uint id, uint goodsId) { }
    [Unbuilt] public void SendMelting(uint id, uint equipId, uint upgradeId) { }
    [Unbuilt] public void SendUpSkill(ulong petId) { }
    [Unbuilt] public void SendGetTrumpShow(ulong roleId, uint trumpId) { }
}

/// <summary>The treasures that fight together.</summary>
public sealed partial class LingBaoGroupControl : BaseControl<LingBaoGroupControl>
{
    /// <summary>How well the group fits together, from 0 to 3.</summary>
    public byte gradeLvl { get; set; }
}
