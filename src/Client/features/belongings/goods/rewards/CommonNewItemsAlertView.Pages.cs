namespace com.game.module.Goods;

// One page after the other.
public sealed partial class CommonNewItemsAlertView
{
    private const string Banner = "30017", Chime = "3006";
    private const int Pitch = 110, Raise = 1000;

    [Child] private Button mask;
    [Child("win/title")] private Label lblTitle;
    [Child("win/win_diban")] private Sprite spTitle;
    [Child("win/LoveTask")] private Label LoveTask;
    [Child("down/hh")] private Label lblBottom;
    [Child("desc")] private Label lblDesc;
    [Child("grid/{0}", RewardBatches.ITEM_MAX, From = 1)] private ItemContainer[] itemContainerList;
    [Child("grid/{0}/item_name_{0}", RewardBatches.ITEM_MAX, From = 1)] private Label[] itemNameList;

    private Timer? autoStepHandler, secondCount;
    private bool isAddEffet;
    private double pageTime;

    protected override void Init()
    {
        mask.onClick = _ => Dismiss();
        mask.Object.Layer = Layers.Viewport;
    }

    protected override void HandleAfterOpenView() => ShowPage();

    /// <summary>The second press of a double click on whatever brought the page is not for it.</summary>
    private void Dismiss()
    {
        if (Clock.RealTime - pageTime > UIEvents.DoubleClickSeconds) TurnPage();
    }

    private void ShowPage()
    {
        LoveTask.Object.SetActive(islovetask);
        islovetask = ShowAfterTrumpEffect = false;
        gameObject!.Get<Panel>()!.Depth += Raise;
        pageTime = Clock.RealTime;
        var page = Batches.NextPage();
        ShowTitle(Batches.Words.Title, Batches.Words.Desc);
        foreach (var (i, slot) in itemContainerList.Index())
        {
            slot.SetActive(i < page.Length);
            if (i >= page.Length) continue;
            slot.Transform.LocalPosition = new(Pitch * (i - (page.Length - 1) / 2f), 0, 0);
            Fill(slot, itemNameList[i], page[i]);
        }
        if (CountDown > 0) Timers.Replace(ref autoStepHandler, 0.1f, 1, 0, CountDownFunc);
        showBottomLabel();
        SoundMgr.Instance.PlayUIAudio(Chime);
        gameObject.SetActive(false); // its animations begin again
        gameObject.SetActive(true);
    }

    private static void Fill(ItemContainer slot, Label name, ShowReward reward)
    {
        var goods = reward._PGoodsSimple;
        slot.setGoods(goods.id, (uint)reward.keyID);
        slot.SetBind(goods.bind);
        slot.updateGoodsSprite();
        slot.setItemCount(goods.count);
        name.Object.SetActive(GoodsConst.GetNameColor(goods.id, out var text, out Color color));
        name.Text = slot.IsEquip ? VoUtils.GetEquipNameShow(slot.GoodsInfo) : text;
        name.Color = color;
    }

    private void ShowTitle(string title, string text)
    {
        lblTitle.Text = title;
        lblDesc.Text = text;
        lblTitle.Object.SetActive(title != "");
        spTitle.Object.SetActive(title == "");
        lblDesc.Object.SetActive(text != "");
        if (title != "" || !isShowEffect || isAddEffet) return;
        isAddEffet = true;
        AssetManager.Instance.LoadAsset<SceneObject>(UrlUtils.GetUIEffectUrl(Banner), template =>
        {
            if (template == null || !IsOpened || gameObject == null) return;
            var banner = SceneObject.Copy(template, gameObject);
            banner.Transform.LocalPosition = new(-3, 209, 0);
            banner.SetLayer(Layers.TopUI);
        });
    }

    private void showBottomLabel() =>
        lblBottom.Text = CountDown == 0 ? Word("CommonNewItemsAlertView_300") : Word("CommonNewItemsAlertView_200", CountDown);

    private void CountDownFunc()
    {
        if (Questions.Current != null) return; // it lies before the page, which nobody has read yet
        if (CountDown > 0 && --CountDown == 0) TurnPage();
        else showBottomLabel();
    }

    private void TurnPage()
    {
        if (Batches.HasPage)
        {
            showTween?.ResetToBeginning();
            showTween?.PlayForward();
            CountDown = UsualSeconds;
            ShowPage();
            return;
        }
        CloseView();
        var updated = updateCallback;
        updateCallback = null;
        updated?.Invoke();
    }

    private void ChangeTime()
    {
        if (autoCloseS-- > 0) Timers.Replace(ref secondCount, 1, ChangeTime);
        else if (closeTime > 0) CloseView();
    }
}
