/*
 * Gives these rows their own type; SpecModel's constructor receives the row.
 */
using DataProperty;

namespace ServerModels;

public class SoulRingElementModel(Data data) : SpecModel(data);
