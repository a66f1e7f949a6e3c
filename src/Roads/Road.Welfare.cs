namespace Lanternvale.Roads;

public abstract partial class Road
{
    /// <summary>Opens the welfare hub from the bar, and one of its tabs.</summary>
    protected void OpenWelfare(string? tab = null)
    {
        ClickInWelfare("btn_denglujiangli");
        Opened<ActivityView>();
        if (tab != null) Click(tab);
    }

    protected void ClickInWelfare(string button)
    {
        if (!IsShown(button)) Click("btn_welfare");
        Click(button);
    }

    /// <summary>The pop-up of new goods comes, and goes by itself.</summary>
    protected void PopUpPasses()
    {
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>(seconds: 10);
    }

    /// <summary>The pop-up of new goods shows these words, and is waved away.</summary>
    protected void PopsUp(string words)
    {
        Opened<CommonNewItemsAlertView>();
        See(words);
        Closed<CommonNewItemsAlertView>();
    }
}
