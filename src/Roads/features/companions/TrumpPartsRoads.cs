using static Lanternvale.PracticeServer.Rules.TreasureRules;

namespace Lanternvale.Roads;

/// <summary>The parts of treasures that no panel of the client's own uses. These roads do what a script would.</summary>
public sealed class TrumpPartsRoads : Road
{
    private static TrumpVo Own(uint id) => TrumpMode.Instance.GetTrumpById(id)!;

    public void A_row_of_a_formation_is_unlocked_chosen_and_edited()
    {
        AsVeteran();
        var row = new LingBaoGroupItemVO(TRUMP_GROUP_TYPE.First, 1, 2) { lingbaoID = Kettleby, trumpIDList = [Hootlamp, Kettleby, 999] };
        var (item, takenOff) = (new LingBaoGroupItem(), 0u);
        item.OnSelectHandler = static it => it.selected = true;
        item.OnTrumpDownHandler = id => takenOff = id;
        item.loadView(BareHost(), _ => item.setInfo(row));
        Until(() => item.view != null, Soon);
        Expect(() => Text("desc/lab_jiesuo").Contains("40"));
        Click(item.FindChild("bg")!);
        Expect(() => !item.selected);
        Station("locked");

        LingBaoGroupMode.Instance.SetGroupOpenState(1, 2);
        item.setInfo(row);
        Reads("lab_fightPoint", $"{2 * Own(Kettleby).fight + Own(Hootlamp).fight}");
        Expect(() => item.TrumpUp(Own(Kettleby)) && !item.TrumpUp(Own(Hootlamp)));
        Station("open");
        var first = item.FindChild("grid")!.Children.First(static slot => slot.ActiveSelf);
        Click(first);
        Expect(() => item.selected && item.CheckTrumpID(Hootlamp));
        Click(first);
        Expect(() => takenOff == Hootlamp && row.trumpIDList.SequenceEqual([Kettleby, 999u, Kettleby]));
        for (var press = 0; press < 3; press++) // short presses make no hold
        {
            Hold("lingBao");
            Wait(0.2f);
            Expect(() => !IsOpen<TrumpTipsView>());
            Release();
        }
        Hold("lingBao");
        Opened<TrumpTipsView>();
        Station("held");
        Release();
        Closed<TrumpTipsView>();
        item.OnLingBaoDownHandler = static it => it.LingBaoDown();
        Click("lingBao");
        Reads("lab_fightPoint", "0");
        See("lingBao/dragDesc");
    }

    public void The_picture_card_shows_its_model_once_it_has_come_in()
    {
        AsVeteran();
        SceneObject? root = null;
        AssetManager.Instance.LoadAsset<SceneObject>(TrumpPicView.Template, template => (root = SceneObject.Copy(template!, BareHost())).SetActive(true));
        Until(() => root != null, Soon);
        root!.Get<Panel>()?.Depth = root.Parent!.Get<Panel>()!.Depth;
        var (card, stage) = (new TrumpPicView(), root.Get<ModelStage>("card/modelContianer")!);
        card.initView(root.Find("card")!);
        card.SetView(Own(Hootlamp));
        card.PlayForward();
        card.PlayReverse();
        Wait(1);
        Expect(() => stage.Display == null);
        card.PlayForward();
        Expect(() => stage.Model != null);
        Reads("txtname", "Hootlamp");
        Click("card/modelContianer");
        Station("card");
        card.clear();
        Expect(() => stage.Display == null);
    }

    public void Heads_and_their_rows_keep_in_step_and_an_item_is_dragged_itself()
    {
        AsVeteran();
        ClickInMenu("btn_fabao");
        Click("function/list");
        Click("lingbao");
        var page = TrumpListView.Instance;
        var heads = new SceneObject("1", Find("left_2")) { Layer = Layers.UI };
        var first = new SceneObject("head1", heads) { Layer = Layers.UI };
        var second = new SceneObject("head2", heads) { Layer = Layers.UI };
        second.Transform.LocalPosition = new(100, 0, 0);
        List<LingBaoGroupItemVO> rows = [new(TRUMP_GROUP_TYPE.First, 1, 1), new(TRUMP_GROUP_TYPE.First, 1, 2)];
        page.curGroupVO = new() { group = [rows] };
        LingBaoGroupMode.Instance.SetGroupOpenState(1, 1);

        page.getCurentNoCZdata()!.setTrumpVO(Own(Kettleby), false);
        page.setPetItemChuZhanUI(Kettleby, true);
        page.setGroupdata();
        See("item0/head/tag");
        Expect(() => rows[0].lingbaoID == Kettleby && page.getCurentNoCZdata() == null);
        page.onGroupHeadClick(first);
        Gone("item0/head/tag");
        Expect(() => rows[0].lingbaoID == 0 && page.IsGroupDataChange);

        List<SceneObject?> drops = [];
        second.Add<MyUIDragDropItem>().onDragEndFunc = (_, container) => drops.Add(container);
        Drag("1/head2", 300, -120);
        Expect(() => drops is [null] && second.Parent == heads);
        Drag("1/head2", "leader/pet");
        Expect(() => drops is [_, { } container] && second.Parent == container);
    }

    public void The_showcase_has_a_second_face_and_tips_sum_treasures_up()
    {
        AsVeteran();
        Open(static () => TrumpChatShowView.Instance.OpenView(Own(Hootlamp).pTrump!, 1));
        var view = Opened<TrumpChatShowView>();
        view.ShowTrumpMsg();
        view.lingbao.SetActive(false);
        view.fabao.SetActive(true);
        Reads("fabao/centre/fighting/fighting_txt", $"{Own(Hootlamp).fight}");
        Station("head");
        Click("fabao/btn_close");
        Closed<TrumpChatShowView>();

        Open(static () => TrumpTotalAttrTips.Instance.ShowView([Kettleby, Hootlamp]));
        Reads("lingbaoshuxing/txtAttr1", "1300");
        Reads("lingbaotianfu/txtAttr1", Row<SysSkillBaseVo>(Row<SysTrumpVo>(Hootlamp).talent_skill).name);
        Station("together");
        Click("TrumpTotalAttrTips/btn_close");

        Open(static () => TrumpOperationView.Instance.ShowOtherPet(TrumpLogic.CreateTrumpVo(Pipkin, 1, 0, 0)));
        See("bottom_3");
        Gone("btn_follow");
        TrumpInfoView.Instance.loadEffect(Find("topleft/head"));
        See("30053");
        Click("function/equip");
        See("notSelf");
        Gone("btn_WearAll");
    }
}
