namespace com.game.module.Copy;

// Five cards are shown, turned down and shuffled. The server has drawn already: the nth card turned up shows the nth goods, whichever it is.
public sealed partial class CopyAwardView
{
    private const string CardSound = "3014";
    private const int CardCount = 5, AutoDrawSeconds = 3, EndSeconds = 5;
    private const float Gather = 0.15f, Gathered = 0.2f;

    [Child("cards")] private SceneObject cardRow;

    /// <summary>The places of the cards that have been turned up, in that order.</summary>
    private readonly List<int> openCardList = [];
    private bool hadShuffle, hadDraw;

    private AwardCard[] Cards => field ??= [.. Enumerable.Range(1, CardCount).Select(n => new AwardCard(cardRow.Find($"{n}")!))];

    private int Draws => Math.Min(awards.canDrawCount, Math.Min(awards.cardList.Count, CardCount));

    private void showDrawItem()
    {
        var shown = awards.cardList.Take(CardCount).ToArray();
        for (var place = shown.Length - 1; place >= 1; place--)
        {
            var other = Randomizer.Range(0, shown.Length);
            (shown[place], shown[other]) = (shown[other], shown[place]);
        }
        foreach (var (place, card) in Cards.Index())
            if (place < shown.Length) card.Preview(shown[place]);
    }

    private void DealCards()
    {
        cardRow.SetActive(true);
        var rest = cardRow.Transform.LocalPosition with { X = 0 };
        cardRow.Transform.LocalPosition = rest with { X = 900 };
        Tweens.MoveLocal(cardRow, rest, Slide).Ease(Easing.QuadEaseOut);
        WhileOpen.After(Slide + Breath, playCardsAnim);
    }

    /// <summary>The double button was pressed before the cards were drawn.</summary>
    private void DrawFirst()
    {
        btnClose.SetActive(false);
        btnDouble.SetActive(false);
        title.Text = Word("CopyAwardView_700");
        if (cardRow.ActiveSelf) WhileOpen.After(Breath, playCardsAnim);
        if (rateCaption.ActiveInWorld) rateCaption.Get<PositionTween>()!.Begin();
    }

    private void playCardsAnim()
    {
        if (hadDraw) return;
        hadShuffle = false;
        doAutoStep();
        SoundMgr.Instance.PlayUIAudio(CardSound);
        foreach (var (place, card) in Cards.Index())
            if (!openCardList.Contains(place)) card.Shuffle(Gather, Gathered);
        WhileOpen.After(Gather + Gathered + Gather, EndShuffle);
    }

    private void EndShuffle()
    {
        hadShuffle = true;
        if (Draws == 0) EndDraws();
    }

    private void CardsOnClick(int place)
    {
        if (hadDraw) return;
        autoStepHandler?.Cancel();
        autoLabel.Object.SetActive(false);
        if (!hadShuffle) return;
        quitLabel.Object.SetActive(false);
        openOneCards(place);
        StatisLog.SendNewbieStep(StatisLog.S_10170);
        if (AwardMap?.type != MapTypeConst.CROSS && openCardList.Count - awards.grade is 0 or 1)
            foreach (var card in Cards.Where((_, other) => !openCardList.Contains(other)))
                card.Write(Word(openCardList.Count == awards.grade ? "CopyAwardView_2100" : "CopyAwardView_2200"));
        if (openCardList.Count < Draws) doAutoStep(); else EndDraws();
    }

    private void openOneCards(int place)
    {
        if (openCardList.Contains(place)) return;
        Cards[place].TurnUp(awards.cardList[openCardList.Count]);
        openCardList.Add(place);
        SoundMgr.Instance.PlayUIAudio(CardSound);
    }

    private void EndDraws()
    {
        hadDraw = true;
        autoLabel.Object.SetActive(false);
        ShowCloseButton();
        CountDown(quitLabel, EndSeconds, "CopyAwardView_2300", "CopyAwardView_2400", CloseOnClick);
    }

    /// <summary>Who hesitates has the cards drawn, and is shown out.</summary>
    private void doAutoStep()
    {
        if (Map.IsGoldCopy || Map.IsExpCopy) return;
        labels1.SetActive(false);
        CountDown(autoLabel, AutoDrawSeconds, "CopyAwardView_820", "CopyAwardView_820", () =>
        {
            AutoCardOnClick();
            CountDown(quitLabel, AutoDrawSeconds, "CopyAwardView_1900", "CopyAwardView_2000", CloseOnClick);
        });
    }

    private void AutoCardOnClick()
    {
        for (var place = 0; place < Draws; place++) CardsOnClick(place);
    }
}
