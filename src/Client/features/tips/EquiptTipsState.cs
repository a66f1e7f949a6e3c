namespace com.game.module.Tips;

/// <summary>Which buttons the tip of a piece of equipment has.</summary>
public enum EquiptTipsState { NoBtns, BagShow, BagShowCompare, EquipListShow, FuncBtns }
