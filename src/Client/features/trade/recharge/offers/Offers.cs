using static com.game.consts.StoreShopConst;

namespace com.game.module.Recharge;

/// <summary>What the paid offers have in common.</summary>
public static class Offers
{
    /// <summary>The kind of an event that counts diamonds bought; the others count diamonds spent.</summary>
    public const int ForPaying = 1;

    /// <summary>The build is with an application store, whose reviewers are shown less.</summary>
    public static bool IsInReview => GameConfig.FuncMode == FUNCTION_MODE.TW_CHECK;

    /// <summary>Opens the place where an event's progress is made.</summary>
    public static void LeadOn(bool toPaying)
    {
        if (toPaying) MallMainView.Instance.OpenView(MallMainView.OpenType.Pay);
        else MallShopView.Instance.OpenView(MallShopView.OpenType.Item, StoreType.SHOPTYPE_PVPDUEL);
    }

    /// <summary>An event's description, which must not speak of VIP to a reviewer.</summary>
    public static void Describe(Label label, string text)
    {
        label.Text = text;
        label.Object.SetActive(!IsInReview || !text.Contains("VIP"));
    }

    public static string Period(uint start, uint end) => $"{TimeUtil.GetTimemmddHhmm(start)}—{TimeUtil.GetTimemmddHhmm(end)}";

    /// <summary>Sparks of an effect over a widget, for as long as it exists.</summary>
    public static void Adorn(SceneObject widget, string effectId, bool isOn = true) => widget.GetOrAdd<ButtonEffect>().Set(isOn, new(effectId, Name: effectId));
}
