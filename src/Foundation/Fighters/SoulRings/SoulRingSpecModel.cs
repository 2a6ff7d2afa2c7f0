/*
 * Gives soul ring specials their own type; SpecModel's constructor receives the row.
 */
using DataProperty;

namespace ServerModels;

public class SoulRingSpecModel(Data data) : SpecModel(data);
