namespace com.world.bases;

// What may be offered to the player on entering a scene.
public sealed partial class MapControl
{
    private const int NewPlayers = 4;

    /// <summary>An offer is due at the next entry.</summary>
    public bool showPay { get; set; }

    /// <summary>It is due, or on the screen.</summary>
    public bool showingPay
    {
        get => showPay || InitalChargeView.Existing is { IsOpened: true } || RechangeAddView.Existing is { IsOpened: true };
        set => showPay &= value; // scripts that close an offer say so
    }

    /// <summary>Somebody has lost a fight: an offer may help. Each reason counts once for a player, and never in a team of two worlds.</summary>
    public void ShowPay(string key)
    {
        if (MapParser.Instance.isTeamCopy || LocalVarManager.GetInt(key) != 0) return;
        showPay = true;
        LocalVarManager.SetInt(key, 1);
    }

    [At(EnterScene.Pay)]
    private void OfferPay()
    {
        if (!showPay) return;
        showPay = false;
        Moments.Run<PayDue>();
    }

    /// <summary>New players are greeted once in a hero's life.</summary>
    public bool IsShowWelcomeView() =>
        MeVo.instance is { showWelcome: false, Level: <= NewPlayers } && !LocalVarManager.GetBool(LocalVarConst.PET_WAKEUP_FLY_FLAG);
}
