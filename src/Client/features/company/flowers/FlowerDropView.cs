using System.Numerics;

namespace com.game.module.Flowers;

/// <summary>Somebody has given flowers. For the largest bunch petals rain over the screen, and a few blossoms can be caught.</summary>
public sealed partial class FlowerDropView : BaseView<FlowerDropView>
{
    private const float LastsWithoutEffect = 12.233f, FirstFlowerAfter = 2, PrizeSeconds = 0.6f, PrizeScale = 1.6f;
    private const int Width = 960, xPadding = 100, yPadding = 90;
    private const string GiftSound = "3027", PrizeSound = "3005";

    [Child] private SceneObject effect;
    [Child("flower/{0}", 3)] private UIWidgetContainer[] blossoms;

    /// <summary>Those that are not caught yet; the first is the one that shows.</summary>
    private readonly Queue<UIWidgetContainer> flowers = [];

    /// <summary>An item id for each prize that is still to be had, no oftener than blossoms could hold it.</summary>
    private List<uint> awardList = [];

    private FlowerEffectMsg_52_9 data = new();

    public override string url => "UI/Flower/FlowerDropView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewTraits traits => ViewTraits.NeverInTheWay;
    public override bool IsCloseCantrol => false;
    public override bool isDestroy => true;
    public override bool waiting => false;

    private bool IsLargest => data.type == (byte)FlowerType.three;

    public void OpenView(FlowerEffectMsg_52_9 data)
    {
        this.data = data;
        OpenView();
    }

    public override void CloseView()
    {
        base.CloseView();
        FlowerControl.Instance.CheckPlayFlowerDrop(checkViewOpen: false);
    }

    protected override void HandleAfterOpenView()
    {
        SoundMgr.Instance.PlayUIAudio(GiftSound, 0, mustPlay: true);
        if (IsLargest && !SystemSettingMode.Instance.FlowerEffectvalue) RainPetals();
        else WhileOpen.After(LastsWithoutEffect, CloseView);
        awardList = [.. data.awardGoods.SelectMany(prize => Enumerable.Repeat(prize.id, (int)Math.Min(prize.count, blossoms.Length)))];
        createFlowers();
        WhileOpen.After(FirstFlowerAfter, ShowNextFlower);
    }

    [At(LoadingShown.CloseFlowerDrop)]
    private static void GiveWay() => Existing?.CloseView();

    private void RainPetals()
    {
        var isStillOpen = WhileOpen.Ticket();
        EffectMgr.Instance.CreateMainEffect(EffectId.Main_FlowerDrop2, Vector3.Zero, playedCallBack: () =>
        {
            if (isStillOpen()) CloseView();
        }, createdCallback: petals =>
        {
            if (petals?.Get<EffectControler>() is not { } controler) return;
            petals.SetLayer(effect.Layer);
            if (isStillOpen()) WhileOpen.AtEnd(controler, () => controler.Clear(false));
            else controler.Clear(false);
        });
    }

    private void createFlowers()
    {
        var across = Width / 2f - xPadding;
        var up = Width * UIRoot.ViewSize.Y / (2 * UIRoot.ViewSize.X) - yPadding;
        flowers.Clear();
        foreach (var blossom in blossoms) blossom.Object.SetActive(false);
        foreach (var blossom in blossoms.Take(IsLargest ? Randomizer.Range(2, 4) : 0))
        {
            blossom.SetActive("flower", true);
            blossom.SetActive("itemIcon", false);
            blossom.FindChild("flower")!.Transform.LocalEuler = new(0, 0, Randomizer.Range(0, 360));
            blossom.Transform.LocalPosition = new(Randomizer.Range(-across, across), Randomizer.Range(-up, up), 0);
            blossom.onClick = _ => onFlowerClick(blossom);
            flowers.Enqueue(blossom);
        }
    }

    private void ShowNextFlower()
    {
        if (flowers.TryPeek(out var next)) next.Object.SetActive(true);
    }

    private void onFlowerClick(UIWidgetContainer blossom)
    {
        blossom.onClick = null;
        if (DrawPrize() is > 0 and var prize) HandOut(prize, blossom.Object);
        else
        {
            blossom.Object.SetActive(false);
            MessageManager.Show(Word("FlowerDropView_200"));
        }
        flowers.Dequeue();
        ShowNextFlower();
    }

    /// <summary>The fewer blossoms are left, the likelier: who catches all misses no prize.</summary>
    private uint DrawPrize()
    {
        if (awardList.Count == 0 || (float)awardList.Count / flowers.Count < Randomizer.Range(0f, 1f)) return 0;
        var prize = awardList[Randomizer.Range(0, awardList.Count)];
        awardList.Remove(prize);
        return prize;
    }

    /// <summary>The player is told of it when the server has paid.</summary>
    private void HandOut(uint prize, SceneObject blossom)
    {
        var icon = blossom.Get<Sprite>("itemIcon")!;
        SoundMgr.Instance.PlayUIAudio(PrizeSound, 0, mustPlay: true);
        blossom.Find("flower")!.SetActive(false);
        icon.Object.SetActive(true);
        icon.SpriteName = $"{BaseDataMgr.instance.getGoodsVo(prize)?.icon}";
        Tweens.Scale(icon.Object, new(PrizeScale, PrizeScale, 1), PrizeSeconds).Then(() => blossom.SetActive(false));
        FlowerControl.Instance.request10(data.effectId, prize);
    }
}
