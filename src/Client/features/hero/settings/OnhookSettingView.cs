/*
 * Ties the controls of the automatic fighting page to the properties of SystemSettingMode. Init
 * gives each control its stored value and then adds a handler that writes changes back, while Fill
 * sets the text of the time. Three Bind overloads do this work: one for sliders with a label, one
 * for plain toggles, and one for toggles that need a VIP level.
 */
using com.game.module.Goods;

namespace com.game.module.SystemSetting;

/// <summary>The page of automatic fighting, on its tab of the settings window. Every change holds at once; the window keeps them.</summary>
[InTemplate("UI/SystemSetting/SystemSettingNewView.assetbundle", "onhook")]
public sealed partial class OnhookSettingView : BaseView<OnhookSettingView>
{
    private const string Items = "scrollView/grids/";
    /// <summary>
    /// BuyingVip guards the two toggles for buying, TakingApartVip the four tog_autoDestroy
    /// toggles.
    /// </summary>
    private const byte BuyingVip = 2, TakingApartVip = 4;

    [Child(Items + "item1/sliderhp")] private Slider sli_HP;
    [Child(Items + "item1/slidermp")] private Slider sli_MP;
    [Child(Items + "item1/sliderhp/lab_name")] private Label lab_Item1HP;
    [Child(Items + "item1/slidermp/lab_name")] private Label lab_Item1MP;
    [Child(Items + "item2/tog_autoPickWhite")] private Toggle tog_autoPickWhite;
    [Child(Items + "item2/tog_autoPickBlue")] private Toggle tog_autoPickBlue;
    [Child(Items + "item2/tog_autoPickGold")] private Toggle tog_autoPickGold;
    [Child(Items + "item2/tog_autoPickEat")] private Toggle tog_autoPickEat;
    [Child(Items + "item2/tog_autoPick")] private Toggle tog_autoPick;
    [Child(Items + "item2/tog_autoPickOther")] private Toggle tog_autoPickOther;
    [Child(Items + "item3/tog_autoBuyHp")] private Toggle tog_autoBuyHp;
    [Child(Items + "item3/tog_autoBuyMp")] private Toggle tog_autoBuyMp;
    /// <summary>
    /// Node names count from 1 and the array from 0, so element 0 is tog_autodestroy1 and belongs
    /// to sysAutoDestroy1.
    /// </summary>
    [Child(Items + "item4/tog_autodestroy{0}", 4, From = 1)] private Toggle[] tog_autoDestroy;
    [Child(Items + "item4/Popup_Select")] private PopupList Popup_Select;
    [Child(Items + "item5/tab_autorevive")] private Toggle tog_autoRevive;
    [Child(Items + "item7/automaticallyAI")] private Toggle tog_automaticallyAI;
    [Child(Items + "item7/autotaskAI")] private Toggle tog_autoTaskAI;
    [Child("onhooktime/btn_add")] private Button btn_addTime;
    [Child("onhooktime/lab_time")] private Label lab_time;

    private static SystemSettingMode Mode => SystemSettingMode.Instance;

    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool IsShowMoney => true;

    protected override void Init()
    {
        btn_addTime.onClick = _ => OnUseOnHookTime();
        Bind(sli_HP, Mode.AutoEatHpPer, share => Mode.AutoEatHpPer = share, lab_Item1HP, "OnhookSettingView_100");
        Bind(sli_MP, Mode.AutoEatMpPer, share => Mode.AutoEatMpPer = share, lab_Item1MP, "OnhookSettingView_200");

        Bind(tog_autoPickWhite, Mode.sysAutoPickWhite, on => Mode.sysAutoPickWhite = on);
        Bind(tog_autoPickBlue, Mode.sysAutoPickBlue, on => Mode.sysAutoPickBlue = on);
        Bind(tog_autoPickGold, Mode.sysAutoPickGold, on => Mode.sysAutoPickGold = on);
        Bind(tog_autoPickEat, Mode.sysAutoPickEat, on => Mode.sysAutoPickEat = on);
        Bind(tog_autoPick, Mode.sysAutoPick, on => Mode.sysAutoPick = on);
        Bind(tog_autoPickOther, Mode.sysAutoPickOther, on => Mode.sysAutoPickOther = on);
        Bind(tog_autoRevive, Mode.sysAutoRevive, on => Mode.sysAutoRevive = on);
        Bind(tog_automaticallyAI, Mode.sysAutomaticallyAI, on => Mode.sysAutomaticallyAI = on);
        Bind(tog_autoTaskAI, Mode.sysAutoTaskAI, on => Mode.sysAutoTaskAI = on);

        Bind(tog_autoBuyHp, Mode.AutoBuyHp, on => Mode.AutoBuyHp = on, BuyingVip, "OnhookSettingView_300");
        Bind(tog_autoBuyMp, Mode.AutoBuyMp, on => Mode.AutoBuyMp = on, BuyingVip, "OnhookSettingView_400");
        Bind(tog_autoDestroy[0], Mode.sysAutoDestroy1, on => Mode.sysAutoDestroy1 = on, TakingApartVip, "OnhookSettingView_500");
        Bind(tog_autoDestroy[1], Mode.sysAutoDestroy2, on => Mode.sysAutoDestroy2 = on, TakingApartVip, "OnhookSettingView_600");
        Bind(tog_autoDestroy[2], Mode.sysAutoDestroy3, on => Mode.sysAutoDestroy3 = on, TakingApartVip, "OnhookSettingView_700");
        Bind(tog_autoDestroy[3], Mode.sysAutoDestroy4, on => Mode.sysAutoDestroy4 = on, TakingApartVip, "OnhookSettingView_800");

        Popup_Select.Items = [.. Enumerable.Range(1, 9).Select(GradeName)];
        // The stored grade goes through GradeName so that the text equals one of the items.
        Popup_Select.Value = GradeName(Mode.sysAutpPopup_Select);
        // The text begins with the grade, so its first character gives the number: '7' - '0' is 7.
        // This works for one digit only; a grade 10 would be read as 1.
        Popup_Select.OnChange.Add(() => Mode.sysAutpPopup_Select = Popup_Select.Value[0] - '0');
    }

    protected override void Fill() => lab_time.Text = TimeUtil.GetTimeHhmm2(Mode.m_OnhookTime);

    /// <summary>
    /// The digit must stay in front, because the handler of Popup_Select reads the grade back from
    /// the first character.
    /// </summary>
    private static string GradeName(int grade) => grade + LanguageManager.GetWord("OnhookSettingView_900");

    /// <summary>The hero can neither wait until the last drop nor drink at every scratch.</summary>
    private static void Bind(Slider slider, float share, Action<float> set, Label label, string word)
    {
        slider.Value = share;
        slider.OnChange.Add(() =>
        {
            // The limited value goes back to the slider before it is stored, so slider, setting
            // and label agree. Dragged to 0, the slider goes to 0.01 and the label says 1; dragged
            // to the end, it goes to 0.99 and the label says 99.
            slider.Value = Math.Clamp(slider.Value, 0.01f, 0.99f);
            set(slider.Value);
            // The word carries two marks: {0} takes the share as a whole percentage and {1} the
            // colour.
            label.Text = LanguageManager.GetWord(word).Replace("{0}", $"{slider.Value * 100:0}").Replace("{1}", ColorConst.GREEN);
        });
    }

    private static void Bind(Toggle toggle, bool on, Action<bool> set)
    {
        // Set before the handler is added, so that showing the stored value does not count as a
        // change.
        toggle.Value = on;
        toggle.OnChange.Add(() => set(toggle.Value));
    }

    /// <summary>What only players of a VIP level may switch on.</summary>
    private static void Bind(Toggle toggle, bool on, Action<bool> set, byte vip, string refusal)
    {
        // Set before the handler is added, so a stored yes cannot bring up the refusal while the
        // page is being built.
        toggle.Value = on;
        toggle.OnChange.Add(() =>
        {
            // Switching off needs no VIP level. With vip at 2, a player of level 1 who switches on
            // gets false stored and the refusal shown, while a player of level 2 gets true.
            var isAllowed = !toggle.Value || MeVo.instance.vip >= vip;
            set(toggle.Value && isAllowed);
            if (isAllowed) return;
            MessageManager.Show(LanguageManager.GetWord(refusal));
            // If this raises OnChange again, the second run sees false, which is allowed: it
            // stores false once more and shows no second message.
            toggle.Value = false;
        });
    }

    /// <summary>The hourglass in the bag, or the way to one.</summary>
    private static void OnUseOnHookTime()
    {
        // One hourglass found in the bag opens its details; with none there, the guide for the
        // same goods id opens instead.
        if (GoodsMode.Instance.GetPGoodsByGoodsId(GoodsConst.ON_HOOK_TIME) is { } hourglass) GoodsDetailView.Instance.OpenView(hourglass);
        else GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.ON_HOOK_TIME);
    }
}
