namespace com.game.module.GoldHit;

/// <summary>Hears the server about the money tree, and leads from the scene to its panels.</summary>
public sealed partial class GoldHitControl : BaseControl<GoldHitControl>
{
    private static GoldHitMode Mode => GoldHitMode.Instance;

    /// <summary>A pet has struck the tree.</summary>
    public void Attack(ulong hurt) => Mode.Attack(hurt);

    /// <summary>The frame chooses the panel for the fight by the map.</summary>
    [At(EnterInstance.GoldHit)]
    public void OpenMainView()
    {
        if (GoldHitMode.IsAtTheTree) GoldHitView.Instance.OpenGoldHitViewJudge();
    }

    private void Fun_8_11(INetData data) => Mode.UpdateGoldHitInfo(data.Read<DungeonGoldTreeInfoMsg_8_11>());
    private void Fun_8_12(INetData data) => IfGranted(data.Read<DungeonGoldTreeClearCdMsg_8_12>(), _ => Mode.UpdateCD(0));
    private void Fun_8_14(INetData data) => Mode.UpdateGold(data.Read<DungeonGoldTreeAddGoldMsg_8_14>());

    [At(HeroPlaced.CloseGoldHit)]
    private static void PutAway()
    {
        GoldHitView.Existing?.Close();
        Mode.nGold = 0;
    }

    [At(Victory.GoldHit)]
    private static bool Win()
    {
        if (GoldHitMode.IsAtTheTree) GoldHitMainView.Instance.OpenSuccessPannel();
        return GoldHitMode.IsAtTheTree;
    }

    [At(Defeat.GoldHit)]
    private static bool Lose()
    {
        if (GoldHitMode.IsAtTheTree && !GoldHitJieSuan.Instance.ShowsFailure) GoldHitMainView.Instance.OpenFailPannel(true);
        return GoldHitMode.IsAtTheTree;
    }
}
