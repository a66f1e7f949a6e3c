namespace com.game.module.Refine;

// From the button to the request: what is missing is offered, the risk is told, and the automatic loop goes on after each reply.
public sealed partial class RefineView
{
    private const float Pause = 0.5f;

    /// <summary>The instance id of the piece that the loop works on, while it runs.</summary>
    private uint? autoRefined;

    private bool isDoingAuto => autoRefined != null;

    public void StopAutoRefine()
    {
        if (!IsOpened || !isDoingAuto) return;
        autoRefined = null;
        updateAll();
    }

    private void Begin(bool isAutomatic)
    {
        if (chosen is not var (worn, place) || !Mode.AutoBuyItem && !WorkCosts.Demand(Mode.CostOf(place).Items)) return;
        if (isAutomatic) autoRefined = worn.id;
        setButton();
        OfferWhatIsMissing(Mode.CostOf(place).Items.Take(costSlots.Length).ToArray());
    }

    /// <summary>One question after the other, then the attempt. A stock that just suffices is offered too: it is gone afterwards.</summary>
    private void OfferWhatIsMissing(uint[][] items)
    {
        if (items is not [[var item, var need], .. var others]) AttemptOrStop();
        else if (!Mode.AutoBuyItem || Holdings.Count(item) > need) OfferWhatIsMissing(others);
        else MallMode.Instance.ShowAutoBuyView(item, $"{item}", true, () => OfferWhatIsMissing(others), StopAutoRefine);
    }

    private void AttemptOrStop()
    {
        if (!doRefine()) StopAutoRefine();
    }

    /// <summary>Whether a request has gone or the player is being asked.</summary>
    private bool doRefine()
    {
        IsGuideClose = false;
        if (!IsOpened || chosen is not var (_, place)) return false;
        if (RefineMode.IsAtTop(place))
        {
            Say("RefineView_300");
            return false;
        }
        var (cost, items) = Mode.CostOf(place);
        if (!GoodsConst.isGoldEnough(cost, null) || !Mode.AutoBuyItem && !GoodsConst.IsEnough(items, false)) return false;
        IsGuideClose = true;
        if (protect.Value || Protection == null || RefineMode.LitStars(place) is 0 or RefineMode.StarsOfAGrade) Request();
        else WhileOpen.Choose(Risk(RefineMode.LitStars(place)), Request, "", StopAutoRefine, tick: "RefineStar");
        return true;

        void Request() => RefineControl.Instance.Request14_3(place.pos, Mode.AutoBuyItem, protect.Value);
    }

    private static string Risk(int lit) =>
        $"{Word("RefineView_2000")}[f60001]{lit}[-]{Word("RefineView_2100")}[f60001]{lit + 1}[-]{Word("RefineView_2200")}[f60001]{lit - 1}[-]{Word("RefineView_2300")}";

    private void OnRefined()
    {
        updateAll();
        updateMyjzItem();
        if (chosen is not var (_, place)) return;
        if (RefineMode.IsAtTop(place) || RefineMode.IsAtGradeStep(place)) StopAutoRefine();
        if (isDoingAuto) WhileOpen.After(Pause, GoOn);
        Later(MoveOn);
    }

    /// <summary>To another piece, if this one can do no more.</summary>
    private void MoveOn()
    {
        if (chosen is var (_, place) && !Mode.CanGoOn(place, Mode.AutoBuyItem)) ChoiceEquip();
    }

    private void GoOn()
    {
        if (autoRefined == chosen?.Worn.id) AttemptOrStop();
        else StopAutoRefine();
    }

    private void RaiseGrade()
    {
        if (chosen is var (_, place) && WorkCosts.Demand(Mode.CostOf(place).Items)) RefineControl.Instance.Request14_46(place.pos);
    }

    /// <summary>The loop does not go on unprotected when protection was wanted.</summary>
    private void updateMyjzItem()
    {
        if (UntickIfUnprotected(isDoingAuto ? "RefineView_1400" : "RefineView_1500")) StopAutoRefine();
    }

    private bool UntickIfUnprotected(string why)
    {
        if (!protect.Value || Protection is not [var item, ..] || Holdings.Count(item) > 0) return false;
        MessageManager.Show((GoodsNames.Plain(item) is { Length: > 0 } name ? name : Word("RefineView_1100")) + Word(why));
        protect.Value = false;
        return true;
    }
}
