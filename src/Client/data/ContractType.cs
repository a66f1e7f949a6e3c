/*
 * Numbers must match the rows' `type`, which `GetContractDic` casts unchecked.
 */
namespace com.game.data;

public enum ContractType { TYPE_ATK = 2, TYPE_DEF_P = 3, TYPE_DEF_M = 4 }
