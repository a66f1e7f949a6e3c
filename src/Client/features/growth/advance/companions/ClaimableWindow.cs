namespace com.game.module.Advance;

/// <summary>Until its companion has been claimed it shows the first stage, and the button that claims it.</summary>
public abstract class ClaimableWindow<T, TMode> : CompanionWindow<T, TMode>
    where T : ClaimableWindow<T, TMode>, new() where TMode : CompanionTrackMode<TMode>, new()
{
    private ClaimButton offer;

    protected abstract bool IsFree { get; }

    protected abstract void Claim();

    protected override void Init()
    {
        base.Init();
        offer = new(FindChild("left/btn_FirstDay")!, Claim, panelID);
    }

    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        WhileOpen.Every(1, ShowOffer);
    }

    protected override void Fill()
    {
        base.Fill();
        ShowOffer();
    }

    private void ShowOffer()
    {
        if (HasBegun) offer.Hide();
        else offer.Show(IsFree);
    }
}
