using System.Globalization;

namespace com.game.module.marry;

/// <summary>The parade's buttons: one that sets the float off, and two that throw sweets and flowers while it rolls.</summary>
public sealed partial class MarryCruiseView : WindowView<MarryCruiseView>
{
    private const int
        RestSeconds = 5,
        Bunch = 10,
        LongestWords = 30,
        FlowerIcon = 400044,
        CandyIcon = 400041;

    [Child("btncruise/btn_cruise")] private Button btn_Cruise;
    [Child("btncruise/btn_cruise/lab_time")] private Label lab_CruiseTime;
    [Child("btnflower/btn_flower")] private Button btn_Flower;
    [Child("btnflower/btn_flower/CD")] private Sprite spr_FlowerCD;
    [Child("btncandy/btn_candy")] private Button btn_Candy;
    [Child("btncandy/btn_candy/CD")] private Sprite spr_CandyCD;
    [Child("flowerview")] private SceneObject m_flower;
    [Child("flowerview/btn_close")] private Button btn_close;
    [Child("flowerview/btn_del")] private Button btn_del;
    [Child("flowerview/btn_add")] private Button btn_add;
    [Child("flowerview/btn_send")] private Button btn_send;
    [Child("flowerview/lab_count")] private Label lab_count;
    [Child("flowerview/totalMoney")] private TextInput inp_totalMoney;
    [Child("flowerview/content")] private TextInput inp_content;

    private byte m_State;
    private Deadline end, flowerRest, candyRest;

    public override string url => "UI/Marry/MarryCruiseView.assetbundle";
    public override bool IsCloseCantrol => false;

    private static MarryControl Control => MarryControl.Instance;

    /// <summary>An empty field is one bunch. What the request cannot carry is none.</summary>
    private int Flowers =>
        inp_totalMoney.Text == "" ? Bunch : ushort.TryParse(inp_totalMoney.Text, NumberStyles.None, CultureInfo.InvariantCulture, out var typed) ? typed : 0;

    public void OpenView(byte state, ushort time)
    {
        m_State = state;
        end = Deadline.In(time, ClockKind.Real);
        OpenView();
    }

    public void UpdateCruiseRecv() =>
        Questions.PassOn(Word("MarryCruiseView_300"), static comes => Control.Send61_43(comes), "", "", place: WhileOpen);

    public override void Update()
    {
        spr_FlowerCD.FillAmount = flowerRest.ShareLeft(RestSeconds);
        spr_CandyCD.FillAmount = candyRest.ShareLeft(RestSeconds);
    }

    public void UpdateFlowerInfo() => lab_count.Text = Word("MarryCruiseView_600", Flowers * MarryMode.DiamondsAFlower);

    public void OnBtnClickAdd(SceneObject? go) => SetFlowers(Math.Min(Flowers + Bunch, ushort.MaxValue));

    public void OnBtnClickDel(SceneObject? go) => SetFlowers(Math.Max(Flowers - Bunch, Bunch));

    public void OnBtnClickSend(SceneObject? go)
    {
        var words = ChatView.FilterContent(inp_content.Text.Replace("\n", ""));
        var objection = words.Length > LongestWords ? "MarryCruiseView_400"
            : Flowers == 0 ? "MarryCruiseView.Count"
            : MeVo.instance.diamond < (uint)(Flowers * MarryMode.DiamondsAFlower) ? "MarryCruiseView_500" : null;
        if (objection != null)
        {
            MessageManager.Show(Word(objection));
            return;
        }
        Control.Send61_46((ushort)Flowers, words);
        m_flower.SetActive(false);
    }

    protected override void Init()
    {
        btn_Cruise.onClick = _ => AskToSetOff();
        btn_Flower.onClick = _ => OfferFlowers();
        btn_Candy.onClick = _ => ThrowCandy();
        btn_del.onClick = OnBtnClickDel;
        btn_add.onClick = OnBtnClickAdd;
        btn_send.onClick = OnBtnClickSend;
        btn_close.onClick = _ => m_flower.SetActive(false);
        btn_Flower.Object.Get<Sprite>("icon")!.SetItemIcon(FlowerIcon);
        btn_Candy.Object.Get<Sprite>("icon")!.SetItemIcon(CandyIcon);
        inp_totalMoney.OnChange.Add(UpdateFlowerInfo);
        m_flower.SetActive(false);
    }

    protected override void HandleAfterOpenView()
    {
        ShowState();
        WhileOpen.Every(1, ShowState);
    }

    private void ShowState()
    {
        btn_Cruise.Object.SetActive(!end.IsOver);
        lab_CruiseTime.Text = end.IsOver ? "" : TimeUtil.GetTimeMmss(end.SecondsLeft);
        btn_Flower.Object.SetActive(m_State != MarryMode.CruiseWaits);
        btn_Candy.Object.SetActive(m_State != MarryMode.CruiseWaits);
    }

    private void AskToSetOff()
    {
        if (m_State == MarryMode.CruiseWaits) WhileOpen.Choose(Word("MarryCruiseView_200"), Control.Send61_41);
    }

    private void ThrowCandy()
    {
        if (MarryMode.Instance.CruseCandyNum == 0) MessageManager.Show(Word("MarryCruiseView_100"));
        else if (candyRest.IsOver)
        {
            candyRest = Deadline.In(RestSeconds, ClockKind.Game);
            Control.Send61_45();
        }
    }

    private void OfferFlowers()
    {
        if (!flowerRest.IsOver) return;
        flowerRest = Deadline.In(RestSeconds, ClockKind.Game);
        m_flower.SetActive(true);
        UpdateFlowerInfo();
    }

    private void SetFlowers(int count)
    {
        inp_totalMoney.Text = $"{count}";
        UpdateFlowerInfo();
    }
}
