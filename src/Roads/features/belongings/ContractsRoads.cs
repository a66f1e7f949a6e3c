namespace Lanternvale.Roads;

public sealed class ContractsRoads : Road
{
    private const uint Note = ContractRules.BladeNote, Pact = Note + 1, Charter = Note + 2;

    private static ContractMode Mode => ContractMode.Instance;

    public void A_slot_is_signed_and_a_missing_paper_composed()
    {
        AsVeteran();
        ClickInMenu("btn_xiulian");
        Reads("ckb_atk/label", "12");
        See("ckb_atk/hhhd");
        Gone("ckb_defP/hhhd");
        See(Slot(0, 2) + "/hhhd");
        Gone(Slot(1, 0) + "/hhhd");
        Station("page");

        Click(Slot(0, 3));
        Closed<ContractTipsView>();
        Click(Slot(0, 2));
        Gone("btn_vipSign");
        Station("sign");
        Rises(() => Me.fightPoint, () => Click("btn_sign"));
        Reads("ckb_atk/label", "18");

        Click(Slot(2, 0));
        Reads("lab_desc", "3500");
        Station("compose");
        Falls(() => Me.gold, () => Click("btn_sign"));
        Expect(() => (InBag(Note), InBag(Pact), InBag(Charter)), (4, 0, 1));
        Click(Slot(2, 0));
        Click("btn_sign");
        Reads("ckb_atk/label", "84");

        Click(Slot(2, 0));
        See("ContractTipsView/lab_sign");
        Gone("btn_sign");
        Station("signed");
        Click("ContractTipsView/btn_close");
        Click(Slot(2, 1));
        Reads("lab_desc", "You lack 5 × Blade Note");
        Dead("btn_sign");
        Station("lacking");
        Click("ContractTipsView/item");
        See("Looking for");
    }

    public void Diamonds_sign_for_a_vip()
    {
        AsVeteran(stage: static hero => hero.Vip = ContractMode.VipLimit);
        Open(UIGuideConst.UI_Contract);
        Click("ckb_defP");
        Click(Slot(0, 0));
        Falls(() => Me.diamond, () => Click("btn_vipSign"));
        Reads("ckb_defP/label", "6");
    }

    public void Diamonds_are_refused_below_that()
    {
        AsVeteran(stage: static hero => hero.Vip = ContractMode.VipLimit - 1);
        Open(UIGuideConst.UI_Contract);
        Click("ckb_defM");
        Click(Slot(0, 0));
        Dead("btn_vipSign");
        Station("lacking");
        Open(static () => ContractControl.Instance.ReqContractDo(false, (byte)ContractType.TYPE_DEF_M, 1));
        Refused(No.Vip);
        Expect(() => !Mode.dic.ContainsKey(ContractType.TYPE_DEF_M));
    }

    public void The_dot_skips_full_levels_and_follows_the_bag()
    {
        AsVeteran(stage: static hero => hero.Record<ContractRules.Contracts>().Signed[201] = 7);
        Expect(() => Mode.ShowTips && Mode.redPointDic[ContractType.TYPE_ATK] == 2);
        Hero.Set(Note, 2);
        Expect(() => !Mode.ShowTips);
    }

    public void The_dot_comes_with_the_level_that_opens_the_page()
    {
        AsBeginner(level: 21, stage: static hero => hero.Give(Item(Note, 3)));
        Expect(() => !Mode.ShowTips);
        Open(() => Hero.SetLevel(22));
        Expect(() => Mode.ShowTips);
    }

    public void A_chain_of_merges_uses_what_the_bag_holds()
    {
        AsVeteran();
        (int Notes, int Pacts, int Charters, string Steps, int Missing, ulong Fee)[] cases =
        [
            (0, 0, 1, "", 0, 0),
            (0, 3, 0, $"{Charter}x1", 0, 2000),
            (9, 1, 0, $"{Pact}x2 {Charter}x1", 0, 3000),
            (2, 0, 0, $"{Pact}x3 {Charter}x1", 7, 3500),
        ];
        foreach (var (notes, pacts, charters, steps, missing, fee) in cases)
        {
            foreach (var (paper, count) in new[] { (Note, notes), (Pact, pacts), (Charter, charters) }) Hero.Set(paper, count);
            Expect(() => Chain(), (steps, missing, fee));
        }

        static (string, int, ulong) Chain() =>
            (string.Join(' ', Mode.CalcCompMatNeed(Charter, out var missing, out var fee).Select(static step => $"{step.gems[0].key}x{step.gems[0].val}")), missing, fee);
    }

    private static string Slot(int line, int slot) => $"list/item{line}/boxGrid/item{slot}";

    private static void Opens(ContractTipsView view) => view.OpenView(GameContent.Row<SysContractVo>(202)!, null, false);
}
