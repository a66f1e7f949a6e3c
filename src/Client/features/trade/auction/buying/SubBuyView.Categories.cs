namespace com.game.module.Auction;

// The categories at the left. The open one has its subcategories below it, two in a line.
public sealed partial class SubBuyView
{
    private const float CategoryStep = 85, SubTypeStep = 50, RiseOfSubTypes = 16, GapBelowSubTypes = 27;

    [Child("itemKindView/types")] private RowList categories;
    [Child("itemKindView/subType")] private SceneObject tfSubTypes;
    [Child("itemKindView/subType/grid")] private RowList subTypes;

    /// <summary>After a search it shows where the goods belong, without narrowing the next listing.</summary>
    private byte markedSubType;

    private PAuctionHouseType? OpenCategory => isAttentionGoods ? null : Mode.listTypeInfo.Find(category => category.type == curType);

    private void ShowCategories()
    {
        var open = OpenCategory;
        var (below, y) = (open?.subtypes ?? [], 0f);
        categories.Show(Mode.listTypeInfo, (row, category) =>
        {
            row.Text("Label", category.name);
            row.Show("selected", category == open);
            row.FindChild("arrow")!.Transform.LocalEuler = new(0, 0, category == open ? 90 : -90);
            row.OnClick(() => onTypeClick(category));
            row.Transform.LocalPosition = new(0, y, 0);
            y -= CategoryStep;
            if (category != open) return;
            y += RiseOfSubTypes;
            tfSubTypes.Transform.LocalPosition = categories.Transform.LocalPosition + new System.Numerics.Vector3(0, y, 0);
            y -= (below.Count + 1) / 2 * SubTypeStep + GapBelowSubTypes;
        });
        subTypes.Show(below, (row, subType) =>
        {
            row.Text("name", subType.name);
            row.OnClick(() => onSubType(subType.subtype));
        });
        subTypes.Selected = below.FindIndex(subType => subType.subtype == markedSubType);
        UpdateTypeTable();
    }

    /// <summary>A click on the open one closes it, which lists everything.</summary>
    private void onTypeClick(PAuctionHouseType category)
    {
        var opens = category != OpenCategory;
        curType = opens ? category.type : NO_TYPE;
        job = NO_JOB;
        markedSubType = NO_SUBTYPE;
        isAttentionGoods = hasAllHeaders = false;
        if (opens) curSubType = NO_SUBTYPE;
        labelprofession.Text = Word(curType switch { NO_TYPE => "SubBuyView_2100", Materials => "SubBuyView_1900", _ => "SubBuyView_1700" });
        if (curType is Equipment or Materials) setScreeningData(NO_FILTER, Word(curType == Equipment ? "SubBuyView_1800" : "SubBuyView_2000"));
        AskFromTheStart();
        ShowCategories();
        categories.ScrollToStartIfNew();
    }

    private void onSubType(byte subType)
    {
        curSubType = markedSubType = subType == markedSubType ? NO_SUBTYPE : subType;
        AskFromTheStart();
        ShowCategories();
    }

    private void AskFromTheStart()
    {
        curPage = 1;
        getAuctionInfo();
    }
}
