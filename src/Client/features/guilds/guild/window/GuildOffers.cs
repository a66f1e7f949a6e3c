/*
 * Lists the guild's benefits and activities, two pages that share one base and differ in the table
 * type they ask for, 1 or 2. Fill takes the rows of that type from GuildMode, sorts them and gives
 * each to a GuildOfferRow. SetInfo there sets the common parts, then calls the derived row's Fill
 * for the state and its buttons. A click opens the panel named in the table or falls to the row's
 * own Act.
 */
namespace com.game.module.Guild;

/// <summary>A page that lists what the guild offers, from one kind of the table's rows.</summary>
public abstract partial class GuildOffers<T, TRow>(int type) : BaseView<T> where T : GuildOffers<T, TRow>, new() where TRow : GuildOfferRow, new()
{
    [Child("ScrolView/grid")] private RowList offers;

    protected override void Fill() => offers.Show(
        GuildMode.Instance.GetGuildListByType(type).OrderBy(static offer => offer.reorder).ThenBy(static offer => $"{offer.id}", StringComparer.Ordinal),
        static (TRow row, SysGuildListVo offer) => row.SetInfo(offer));
}

[InTemplate(GuildView.Template, "benefit")]
public sealed partial class GuildBenefitView() : GuildOffers<GuildBenefitView, GuildBenefitItem>(1)
{
    protected override void AskServer() => GuildMode.Instance.GetGuildGiftInfo();

    // Others call these by name, here and below; a page is filled as a whole.
    public void UpdateBenefitItems() => DataUpdated(this, 0);
    public void UpdateBenefitItem(uint id) => DataUpdated(this, 0);
}

[InTemplate(GuildView.Template, "activity")]
public sealed partial class GuildActivityView() : GuildOffers<GuildActivityView, GuildActivityItem>(2)
{
    public void UpdateActivityItems() => DataUpdated(this, 0);
    public void UpdateActivityItem(uint id) => DataUpdated(this, 0);
}

/// <summary>A name, a few words, a picture, and at most one of two buttons.</summary>
public abstract class GuildOfferRow : ListRow
{
    protected const string See = "btn_see", Open = "btn_open", Caption = "[4e321e]", Figure = "[FFFFFF]";

    protected static GuildMode Mode => GuildMode.Instance;

    public void SetInfo(SysGuildListVo offer)
    {
        Text("name", offer.name);
        Text("desc", offer.desc);
        SetItemIcon(offer);
        // Runs after the common parts, so a derived row can still replace the name, text or
        // picture.
        Fill(offer);
        foreach (var button in (ReadOnlySpan<string>)[See, Open])
            OnClick(button, () =>
            {
                // A positive direction always wins, so Act is reached only by offers whose
                // direction is 0 or less.
                if (offer.direction > 0) UIGuideConst.openByUIGuideID(offer.direction);
                else Act((ActivityId)offer.id);
            });
    }

    protected abstract void Fill(SysGuildListVo offer);

    /// <summary>For a row that leads to no panel.</summary>
    protected abstract void Act(ActivityId id);

    /// <summary>
    /// At most one button is visible afterwards: null hides both, See hides Open and the other way
    /// round. The caption key and the enabled state count only when a button is named.
    /// </summary>
    protected void ShowButton(string? button, string captionKey = "", bool isEnabled = true)
    {
        Show(See, button == See);
        Show(Open, button == Open);
        if (button == null) return;
        Get<Button>(button).isEnabled = isEnabled;
        Text($"{button}/label", Word(captionKey));
    }

    private void SetItemIcon(SysGuildListVo offer)
    {
        Show("goods", offer.goods > 0);
        Show("item", offer.goods <= 0);
        // An offer with goods shows them as an item. Otherwise the icon list must hold at least a
        // picture and a colour, in that order; further values are ignored, and a shorter list
        // leaves the template's picture.
        if (offer.goods > 0) Get<ItemContainer>("goods").Show((uint)offer.goods);
        else if (offer.icon is [var picture, var color, ..])
        {
            Get<Sprite>("item/icon").SetItemIcon(picture);
            Icon("item/pzk", UIUtils.getItemFrameNameByColor(color));
            Icon("item/effect_background", UIUtils.getItemFrameNameByColor2(color));
        }
    }
}
